namespace Game.Battle;

/// <summary>Handed round before a strike of that technique: whoever makes it harder adds to the rate.</summary>
public sealed class TSDamageRateObject
{
    public double rate { get; set; }
}
