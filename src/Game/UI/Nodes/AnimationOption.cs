namespace Game.UI;

/// <summary>Animations that wait for the main screen.</summary>
[Flags]
public enum AnimationOption
{
    None = 0,
    GuideUnlockSystem = 1 << 1,
}
