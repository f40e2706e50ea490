namespace Game.Battle;

/// <summary>The number of signs that the hero is about to leave on a unit. Listeners may change it.</summary>
public sealed class SignCountObject
{
    public int count { get; set; }

    public double rate { get; set; }

    /// <summary>
    /// Counts a part of a sign as a whole one. Rates are floats, and a tenth as a float is slightly more than a tenth: that is no part.
    /// </summary>
    public static int RoundUp(double signs) => (int)Math.Ceiling(Math.Round(signs, 4));
}
