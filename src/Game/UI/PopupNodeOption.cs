namespace Game.UI;

/// <summary>Windows that wait until the player has time for them.</summary>
// TODO: windows - the others
[Flags]
public enum PopupNodeOption
{
    None = 0,
    FirstPayWindow = 1 << 19,
}
