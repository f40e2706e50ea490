namespace Game.Battle;

/// <summary>The number of signs that the hero is about to leave on a unit. Listeners may change it.</summary>
public sealed class SignCountObject
{
    public int count { get; set; }

    public double rate { get; set; }
}
