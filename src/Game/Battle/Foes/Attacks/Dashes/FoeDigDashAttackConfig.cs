namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDigDashAttack"/>.</summary>
public sealed class FoeDigDashAttackConfig : FoeAttackConfig
{
    public float warningRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningRange = parameters.floatValue("warningRange");
    }
}
