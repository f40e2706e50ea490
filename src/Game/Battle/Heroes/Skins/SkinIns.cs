namespace Game.Battle;

/// <summary>The skin of something that the hero wears.</summary>
/// <param name="config">The skin's data row.</param>
/// <param name="type">The equipment slot; 0 is the weapon and also the hero without equipment.</param>
/// <param name="priority">One of <see cref="SkinPriority"/>.</param>
public sealed class SkinIns(SkinConfig config, int type, int priority)
{
    /// <summary>A skin for the whole body.</summary>
    public const int BodyType = 100;

    public const int WeaponType = 0;

    public SkinConfig config { get; } = config;

    public int type { get; } = type;

    public int priority { get; } = priority;
}
