namespace Game.Battle;

/// <summary>How often something harmful hits a unit that touches it.</summary>
public enum DamageType
{
    None = 0,

    /// <summary>One hit at each new touch.</summary>
    Once = 1,

    /// <summary>One hit at each new touch, after no part of the unit was touching any more.</summary>
    Multiple = 2,

    /// <summary>A single hit for each unit.</summary>
    MultipleOnce = 3,

    /// <summary>Repeated hits as long as the unit is touching.</summary>
    MultipleTimes = 4,
}
