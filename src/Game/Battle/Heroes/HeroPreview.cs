/*
 * Plays through the hero's fighting as a list of named steps and expectations, each given as a
 * delegate. A practice post is set up before him, and hits are recognised by its lost health.
 * FightByHimself runs every frame and attacks for him while fightsByHimself is set; later steps
 * clear it and tap by hand, and at the end he is struck down.
 */
namespace Game.Battle;

/// <summary>The hero with each of his weapons: fighting automatically and by taps, in danger, and at his death.</summary>
public sealed class HeroPreview : BattlePreview
{
    /// <summary>
    /// The stick must stay last: after the lent sword is given back, the script expects it in his
    /// hand again.
    /// </summary>
    private static readonly (string Name, int Id)[] Weapons =
        [("a branch", 2), ("wraps", 1100), ("a sword", 2300), ("a blade", 3200), ("a stick", 4200)];

    /// <summary>
    /// Null until the step that creates the post has run, so steps that use IsHit, Take or Hit must
    /// come after it.
    /// </summary>
    private Foe post = null!;
    private bool fightsByHimself;

    public HeroPreview() : base(MakeChapter((0, 2)))
    {
        Load(WeaponDataHandler.Instance);
        Main.Scope.EveryFrame(_ => FightByHimself());

        Expect("he stands ready", () => Hero.currentState is HeroHold);
        Step("somebody comes", () =>
        {
            post = (Foe)Main.unitMgr.createUnit(UnitGroup.Foe, null, nameof(PracticePost));
            post.xy = Hero.xy + new Vector2(5, 0);
            fightsByHimself = true;
        });
        Expect("he goes for him with his bare hands", IsHit);
        foreach (var (name, id) in Weapons)
        {
            Step($"he takes {name}", () => Take(id));
            Expect("and strikes with it", () => IsHit() && Hero.curWeaponData?.config.id == id);
        }

        Step("he is lent a fine sword", () => Main.mainData.tryUseEquipment(Kind(2400).config, 1, null));
        Step("he has something to say of it", () => Hero.startDialogue(Core.LocalizedUtils.StringForKey("借来的，轻点用")));
        Step("sword energy gathers at his feet", () => Hero.addHeroSign());
        Step("he gives it back", () =>
        {
            Hero.clearHeroSign();
            Hero.endTryUseWeapon(byTips: true);
        });
        Expect("he has his stick again", () => Hero.hasStick);

        // Automatic attacks have to end first, or they could hit the post and pass for the taps.
        Step("the player takes over", () => fightsByHimself = false);
        Expect("he waits", () => Hero.currentState is HeroHold);
        Step("a tap on the side before him", () =>
        {
            post.healthIns.recover();
            Hero.triggerAttackState(Hero.direction);
        });
        Expect("he strikes", IsHit);
        Expect("he stands again", () => Hero.currentState is HeroHold);
        Step("a tap on the other side, where nobody is", () => Hero.triggerAttackState(-Hero.direction));
        Expect("he steps back", () => MathF.Abs(Hero.xy.X - post.xy.X) > 4 && Hero.isFrontTarget(post));
        Step("he is hit", () => Hit(0.3));
        Step("he is hit too hard", () => Hit(1));
        Expect("he has fallen, and the stage is lost", () => Fight.heroDeathOver);
    }

    private Hero Hero => Fight.hero;

    private static EquipmentData Kind(int id) => EquipmentDataHandler.Instance.dataRoot.getData(id)!;

    private bool IsHit() => post.healthIns.currentHealth < PracticePost.Patience;

    private void Take(int id)
    {
        // Refilled so that IsHit is false again and only a later strike can satisfy it.
        post.healthIns.recover();
        var weapon = Kind(id).addInstanceData();
        Main.mainData.setSuitSlot(Main.mainData.heroData.suitData!, EquipmentSlot.Weapon, weapon);
    }

    /// <summary>
    /// The share is of full health, not of what is left: with a maximum of 100, 0.3 asks for a
    /// change of -30 and 1 for -100.
    /// </summary>
    private void Hit(double share) => new UnitHurtParameters
    {
        sourceUnit = post, targetUnit = Hero, change = -share * Hero.ins.maxHealth, force = true,
    }.hurt();

    private void FightByHimself()
    {
        // Waiting for HeroHold keeps a new attack from being called for while the last one still
        // runs.
        if (fightsByHimself && Fight.battleStatus == BattleStatus.WaveStay && Hero.currentState is HeroHold)
            Fight.autoAttack();
    }
}
