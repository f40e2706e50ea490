namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDashAttack3"/>.</summary>
public sealed partial class FoeDashAttack3Config : FoeBaseDashChainConfig
{
    /// <summary>Orders of the charges, as indexes into <see cref="direction"/>. One order is drawn for each attack.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    /// <summary>The smallest angle between a charge and the vertical, in degrees.</summary>
    [Read] public float angle { get; private set; } = 45;

    /// <summary>The attack that follows a charge that has hit.</summary>
    [Read] public string? counterAttack { get; private set; }

    /// <summary>A hit ends the charge.</summary>
    public bool stopMoveWhenHit { get; private set; }

    /// <summary>Shots between the charges.</summary>
    [Read] public FoeDashAttack3ExtraConfig? extra { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        select = parameters.stringValue("select", FoeSelectAttackType.random);
        stopMoveWhenHit = parameters.boolValue("stopMoveWhenHit", !string.IsNullOrEmpty(counterAttack));
    }
}
