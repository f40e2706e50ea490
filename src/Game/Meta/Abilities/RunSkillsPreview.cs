/*
 * Queues a scripted tour of battle effects on a sample player. The constructor first expects a
 * fought wave with a target in reach, then registers the steps. Each ability or buff goes through
 * Try, which resets the hero, adds the effect and shortly afterwards provokes its skill by calling
 * the skill's handlers directly.
 */
namespace Game.Meta;

/// <summary>The abilities and buffs with effects of their own, one by one in a real battle, and a blessing.</summary>
public sealed class RunSkillsPreview : PlayerPreview
{
    public RunSkillsPreview() : base(SamplePlayer.Mid)
    {
        Expect("a wave is fought", () => Main.battleObject.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() != null);
        Step("he stands still and knows no book", () =>
        {
            // Without his own attacks, only the provoked ones set off effects.
            Main.battleObject.autoAttacking = false;
            Hub.bookDataRoot.dataList.ForEach(Hub.ungainBook);
        });
        // Skips the attack counter; null aims at the nearest foe.
        Ability<AbilitySkill4>(4, "chain lightning", skill => skill.triggerEffect(null));
        Ability<AbilitySkill9001>(9001, "falling palms", Strike);
        Ability<AbilitySkill9002>(9002, "a shot ahead", Strike);
        Ability<AbilitySkill9015>(9015, "the bell", _ => { });
        Ability<AbilitySkill9024>(9024, "a gust of the sword", Strike);
        Buff<BuffSkill24>(24, "shots backwards", Strike);
        Buff<BuffSkill27>(27, "falling swords", skill =>
        {
            // The wave is already running when the buff is added, so its events are replayed by
            // hand, start before stay.
            skill.BattleObject_waveStartEvent();
            skill.BattleObject_waveStayEvent();
        });
        Step("a blessing", () => Hub.addBless(WeaponCategory.Sword, 1, BlessSourceType.WeekHD));
        Step("what its reward may bring", () => Show(WeaponCategory.Sword));
    }

    private static Hero Hero => Main.battleObject.hero;

    private static void Strike(GrowthSkill skill)
    {
        // The target is looked up anew for each strike, so the loop ends early once no foe is
        // left.
        for (var strikes = 0; strikes < 10 && Hero.findNearestTarget() is Foe foe; strikes++)
            skill.heroOnAttackEvent(foe);
    }

    private static void Show(int category) =>
        PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Bless, category, 1)));

    private void Ability<T>(int id, string what, Action<T> provoke) =>
        Try($"ability {id}: {what}", () => Hero.addAbility(Hub.abilityDataRoot.getData(id)!), provoke);

    private void Buff<T>(int id, string what, Action<T> provoke) =>
        Try($"buff {id}: {what}", () => Hero.addBuff(BuffDataHandler.Instance.dataRoot.getData(id)!), provoke);

    private void Try<T>(string name, Action add, Action<T> provoke) => Step(name, () =>
    {
        Hero.clearAbility();
        Hero.clearBuff();
        Hero.healthIns.recover();
        // An attack of 50 gives 50,000 health, so foes outlast the effects.
        foreach (var foe in Hero.unitMgr.activeEnemies())
            ((Foe)foe).healthIns.changeMaxHealth(Hero.healthIns.attack * 1000);
        add();
        // Waiting 0.85 of that second leaves about 0.15 for the effect to show.
        Main.Scope.After(0.85f, () => // a step's picture is taken after a second
        {
            // ToList takes a snapshot, so provoking may change the skill list; without a T,
            // nothing happens.
            foreach (var skill in Hero.skillManager.getAllSkills(all: true).OfType<T>().ToList())
                provoke(skill);
        });
    });
}
