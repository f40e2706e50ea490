namespace Game.Battle;

/// <summary>The attack that a foe has chosen, with all that follows from it in the foe's current stage.</summary>
public sealed class FoeAttackSkillObject(FoeIns ins)
{
    private string _nextKey = "";

    public FoeIns ins { get; } = ins;

    /// <summary>The attack's name. Setting it reads all other values anew.</summary>
    public string nextKey
    {
        get => _nextKey;
        set
        {
            _nextKey = value;
            atkIndex = IC.NotFound;
            attackConfig = ins.foeConfig.getAttackConfig(ins.stage, value);
            damageRange = attackConfig == null ? float.MaxValue : OrFoes(attackConfig.range);
            attackRange = damageRange;
            dullConfig = ins.foeConfig.getDullConfig(ins.stage, attackConfig?.dull ?? State.Dull);
            dullRange = dullConfig == null ? ins.moveRange : dullConfig.range[ins.foeIndex % dullConfig.range.Count];
        }
    }

    /// <summary>Null when the foe has neither this attack nor any other.</summary>
    public FoeAttackConfig? attackConfig { get; private set; }

    /// <summary>How far the attack hurts.</summary>
    public float damageRange { get; set; }

    /// <summary>The distance from which the foe begins the attack.</summary>
    public float attackRange { get; private set; }

    public FoeDullConfig? dullConfig { get; private set; }

    /// <summary>The distance that the foe keeps after the attack.</summary>
    public float dullRange { get; private set; }

    /// <summary>A number that the leader of a group gives to the attack; -1 without one.</summary>
    public int atkIndex { get; set; } = IC.NotFound;

    private float OrFoes(float range) => FloatConvert.isZero(range) ? ins.attackRange : range;
}
