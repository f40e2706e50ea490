namespace Game.Battle;

/// <summary>When the foe leaves a stage, whose number is the id.</summary>
public sealed partial class FoeConvertConditionConfig : NSConfigObject
{
    [Read] public float health { get; private set; }

    [Read] public float time { get; private set; }

    [Read] public int hurtCount { get; private set; }

    [Read] public int attackCount { get; private set; }

    public bool containHealth => health > 0;

    public bool containTime => time > 0;

    public bool containHurtCount => hurtCount > 0;

    public bool containAttackCount => attackCount > 0;
}
