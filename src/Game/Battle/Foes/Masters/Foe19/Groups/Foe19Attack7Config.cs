namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack7"/>. <c>range</c> is the distance from the hero at which the foe lands.</summary>
public sealed partial class Foe19Attack7Config : Foe19Attack8Config
{
    /// <summary>Seconds from the jump to the landing.</summary>
    [Read] public float disappearTime { get; private set; }

    /// <summary>Offsets of the landing, of which one is drawn.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public string? disappearAni { get; private set; } = "jump1";

    [Read] public string? appearAni { get; private set; } = "jump2";
}
