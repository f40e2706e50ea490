namespace Game.Battle;

/// <summary>Which of the two helpers is present.</summary>
public static class RoomSceneObject6Status
{
    public const int None = 0;

    /// <summary>Neither helper is present.</summary>
    public const int Stay = 1;

    public const int TavrinPrepare = 2;
    public const int TavrinStay = 3;
    public const int TavrinFade = 4;
    public const int OlwennePrepare = 5;
    public const int OlwenneStay = 6;
    public const int OlwenneFade = 7;
}
