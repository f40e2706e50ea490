namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDashAttack"/>.</summary>
public partial class FoeDashAttackConfig : FoeAttackConfig
{
    /// <summary>How far the foe charges. The attack's range reaches beyond that.</summary>
    [Read] public float distance { get; private set; }

    /// <summary>Seconds of the charge. Above 0, the foe charges as far as its speed allows in that time.</summary>
    [Read] public float duration { get; private set; }
}
