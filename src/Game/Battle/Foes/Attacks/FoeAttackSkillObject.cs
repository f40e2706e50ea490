namespace Game.Battle;

/// <summary>The attack that a foe has chosen, with all that follows from it in the foe's current stage.</summary>
public sealed class FoeAttackSkillObject(FoeIns ins)
{
    private string _nextKey = "";

    public FoeIns ins { get; } = ins;

    /// <summary>The attack's name. Writing it reads all the rest anew.</summary>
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

    /// <summary>None when the foe has no such attack, and no other one either.</summary>
    public FoeAttackConfig? attackConfig { get; private set; }

    /// <summary>So far it hurts.</summary>
    public float damageRange { get; set; }

    /// <summary>From so far the foe begins it.</summary>
    public float attackRange { get; private set; }

    public FoeDullConfig? dullConfig { get; private set; }

    /// <summary>So far the foe keeps away after it.</summary>
    public float dullRange { get; private set; }

    /// <summary>Its number among the attacks of a group; -1 outside of one.</summary>
    public int atkIndex { get; set; } = IC.NotFound;

    private float OrFoes(float range) => FloatConvert.isZero(range) ? ins.attackRange : range;
}
