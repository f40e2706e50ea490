namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack2"/>.</summary>
public sealed partial class Foe19Attack2Config : Foe19Attack1Config
{
    /// <summary>Where the arrows fall: x is counted from the target, y from the field's middle.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];
}
