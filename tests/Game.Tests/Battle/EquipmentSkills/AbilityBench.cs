/*
 * Gives ability tests a quiet fight and a small language of words to trigger things in it. A test
 * begins its fight, then calls Calm, which picks the Target, sets the counters to zero and hooks
 * them to the hero's events. Provoke splits a line of words and hands them one by one to Step,
 * which turns a word into an action on Hero or Target. Strikes and signs then reach Hits, Damage
 * and Signs through those events, not through return values.
 */
namespace Game.Tests.Battle;

/// <summary>
/// A fight in which nobody dies and the hero makes no attacks of his own, so that only what a test triggers is counted.
/// </summary>
public abstract class AbilityBench : SkillBench
{
    /// <summary>
    /// How many times a step ending in * runs. The count is fixed; a success does not end the
    /// repetition early.
    /// </summary>
    private const int Often = 20;

    protected Foe Target { get; private set; } = null!;

    /// <summary>The hero's hits since <see cref="Calm"/>, and below them their damage and his signs.</summary>
    protected int Hits { get; private set; }

    protected double Damage { get; private set; }

    protected int Signs { get; set; }

    /// <summary>
    /// Throws unless exactly one skill of this type is there, so a test can't go on with the wrong
    /// one.
    /// </summary>
    protected static T Running<T>() => Hero.skillManager.getAllSkills(all: true).OfType<T>().Single();

    protected static void SetHealth(double share) => Hero.healthIns.setCurrentHealth(Hero.healthIns.maxHealth * share);

    /// <summary>
    /// Needs a hero and a foe in the field. Call it once for a hero: a second call would add the
    /// handlers again and count each hit twice.
    /// </summary>
    protected void Calm()
    {
        Fight.autoAttacking = false;
        Hero.invincibleCount++;
        Target = (Foe)Hero.findNearestTarget()!;
        // A million times the hero's attack keeps foes alive through any series of strikes, so the
        // target does not change by dying.
        foreach (var foe in Hero.unitMgr.activeEnemies())
            ((Foe)foe).healthIns.changeMaxHealth(Hero.healthIns.attack * 1e6);
        (Hits, Damage, Signs) = (0, 0, 0);
        // Damage to a foe comes as a negative change, so subtracting it makes the sum grow.
        Hero.hurtUnitEvent += hit => (Hits, Damage) = (Hits + 1, Damage - hit.realChange);
        Hero.addSignToUnitAction += (_, _, signs, _) => Signs += signs;
    }

    /// <param name="steps">Words of <see cref="Step"/>. One that ends in * is repeated until any chance has come true.</param>
    protected void Provoke(string steps)
    {
        // "low skill1*" sets health to a quarter once and then strikes 20 times with the first
        // skill. The order of words matters, since a state has to be there before the hit that
        // uses it.
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            for (var i = 0; i < (step.EndsWith('*') ? Often : 1); i++)
                Step(step.TrimEnd('*'));
        }
    }

    /// <summary>A hit with the hero's attack on the target. It is only critical if the test wants it.</summary>
    protected UnitHurtParameters Strike(UnitHurtType type, UnitHurtSource source, double critChance = 0)
    {
        // The change is negative because it is a loss. Crit data and source have to be set before
        // hurt, which works out the result that callers read from the returned object.
        var hit = new UnitHurtParameters(type) { sourceUnit = Hero, targetUnit = Target, change = -Hero.healthIns.attack };
        hit.critData = new CritData { critChance = critChance, critDamageRate = 1.5 };
        hit.addHurtSource(source);
        hit.hurt();
        return hit;
    }

    private static EquipmentSkill Slot(int order) =>
        Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill>().First(skill => skill.skillOrder == order);

    private void Step(string step)
    {
        // "skill2" ends in '2', which gives 2. For words without a digit the number is
        // meaningless, and their actions don't use it.
        var slot = step[^1] - '0';
        var blow = new UnitHurtParameters { sourceUnit = Target, targetUnit = Hero, change = -1 };
        // The digits 1 to 3 are cut off to find the word, so "skill4" matches nothing and throws.
        // Adding slot - 1 to FistSkill1 picks the source of that slot: "skill1" gives FistSkill1
        // itself, "skill2" the value after it. The switch merely chooses; nothing happens to the
        // fight until the action runs below.
        Action action = step.TrimEnd('1', '2', '3') switch
        {
            "wait" => () => Play(1.2f),
            "low" => () => SetHealth(0.25),
            "full" => () => SetHealth(1),
            "danger" => () => Fight.addWarningArea(Target, FoeRangeType.circle, 50, UnitWarningFollowType.Position, Hero.footCenter),
            "hurt" => blow.hurt,
            "dodge" => () => Hero.triggerDodge(blow, new DodgeData()),
            "hitfly" => () => Hero.triggerEnemyHitflyAction?.Invoke(new() { enemy = Target, hitflyEnemys = [Target] }),
            "lock" => () => Target.enterLockState(3),
            "signs" => () => Target.addSign(20),
            "wound" => WoundAll,
            "tick" => () => Strike(UnitHurtType.Dot, UnitHurtSource.WeaponSkill),
            "join" => () => Target = (Foe)Hero.unitMgr.activeUnits(UnitGroup.Npc).OfType<Npc>().First().targetUnit!, // whom the ally fights
            "swing" => () => Hero.triggerAtkStartSucc(Target),
            "attack" => () => Strike(UnitHurtType.Normal, UnitHurtSource.Normal),
            "crit" => () => Strike(UnitHurtType.Normal, UnitHurtSource.Normal, critChance: 1),
            "launch" => () => Strike(UnitHurtType.Hitfly, UnitHurtSource.Normal),
            "skill" => () => Strike(UnitHurtType.Skill, UnitHurtSource.FistSkill1 + slot - 1),
            "critskill" => () => Strike(UnitHurtType.Skill, UnitHurtSource.FistSkill1 + slot - 1, critChance: 1),
            "fire" => () => Fire(slot),
            "burst" => () => Hero.createJQYBBullet(Target, BulletDataHandler.Find(420601)!, Slot(3), 5, 5),
            "over" => () => Hero.eSkillTriggerOverAction?.Invoke(Slot(slot), false),
            "charged" => () => Slot(slot).status = EquipmentSkillStatus.Stay,
            "fight" => () => Fight.autoAttacking = true,
            _ => throw new ArgumentException(step),
        };
        action();
    }

    private static void WoundAll()
    {
        // Goes through the triggers of the current weapon's own wounds, asking for them anew for
        // each foe, so a weapon must be worn.
        foreach (var foe in Hero.unitMgr.activeEnemies())
            ((Foe)foe).triggerDots(Hero.curWeaponData!.dotObjs(Hero));
    }
}
