namespace Game.UI;

/// <summary>The directions in which the tutorial's hand swipes.</summary>
public static class GesturesTypeString
{
    public const string Left = "left";
    public const string Right = "right";
    public const string Top = "top";
    public const string Down = "down";
    public const string LeftOblique = "leftOblique";
}
