namespace Game.Battle;

/// <summary>How often something harmful hits a unit that touches it.</summary>
public enum DamageType
{
    None = 0,

    /// <summary>At each new touch.</summary>
    Once = 1,

    /// <summary>At each new touch after all parts of the unit were clear of it.</summary>
    Multiple = 2,

    /// <summary>A single time.</summary>
    MultipleOnce = 3,

    /// <summary>Again and again while it touches.</summary>
    MultipleTimes = 4,
}
