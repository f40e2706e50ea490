namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack13"/>.</summary>
public sealed partial class Foe90Attack13Config : FoeAttackConfig
{
    [Read] public float moveSpeed { get; private set; }

    /// <summary>Seconds below the ground.</summary>
    [Read] public float digTime { get; private set; }
}
