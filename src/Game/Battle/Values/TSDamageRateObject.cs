namespace Game.Battle;

/// <summary>Passed to listeners before damage leaps on, so that they can add to its rate.</summary>
public sealed class TSDamageRateObject
{
    public double rate { get; set; }
}
