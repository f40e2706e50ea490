namespace Game.Battle;

/// <summary>How many marks the hero leaves on a unit at once. Listeners may change it.</summary>
public sealed class SignCountObject
{
    public int count { get; set; }

    public double rate { get; set; }
}
