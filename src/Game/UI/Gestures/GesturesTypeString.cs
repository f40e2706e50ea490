namespace Game.UI;

/// <summary>Where the tutorial's hand shows the player to swipe.</summary>
public static class GesturesTypeString
{
    public const string Left = "left";
    public const string Right = "right";
    public const string Top = "top";
    public const string Down = "down";
    public const string LeftOblique = "leftOblique";
}
