namespace Game.Battle;

/// <summary>The chance that the hero's strikes heal him.</summary>
public sealed partial class HeroVampireConfig : NSConfigObject
{
    /// <summary>The chance, drawn after every <see cref="attackCount"/> attacks.</summary>
    [Read] public float rate { get; private set; }

    /// <summary>The amount of healing, as a share of his maximum health.</summary>
    [Read] public float health { get; private set; }

    [Read] public int attackCount { get; private set; }
}
