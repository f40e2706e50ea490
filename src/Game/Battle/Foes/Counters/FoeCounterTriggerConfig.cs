namespace Game.Battle;

/// <summary>What makes a foe strike back. Each trigger is enough by itself; 0 switches it off.</summary>
public sealed partial class FoeCounterTriggerConfig : NSConfigObject
{
    /// <summary>Hits on the foe.</summary>
    [Read] public int attackCount { get; private set; }

    [Read] public int heroStunCount { get; private set; }

    /// <summary>The probability with each new state of the foe, from 0 to 1.</summary>
    [Read] public float randomTrigger { get; private set; }

    public bool hasAttackOption => attackCount > 0;

    public bool hasHeroStunOption => heroStunCount > 0;

    public bool hasRandomTriggerOption => randomTrigger > 0;

    public FoeCounterOption option => FoeCounterOption.None
        | (hasAttackOption ? FoeCounterOption.AttackCount : 0)
        | (hasHeroStunOption ? FoeCounterOption.HeroStunCount : 0)
        | (hasRandomTriggerOption ? FoeCounterOption.RandomTrigger : 0);
}

[Flags]
public enum FoeCounterOption
{
    None = 1,
    AttackCount = 2,
    HeroStunCount = 4,
    RandomTrigger = 8,
}
