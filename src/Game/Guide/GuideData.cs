namespace Game.Guide;

/// <summary>One guide: when it starts, and how far the player has followed it.</summary>
// TODO: tutorial
public partial class GuideData
{
    public int id { get; init; }

    /// <summary>Looks whether the player has done what the current step asks for.</summary>
    public void UpdateStatus() { }
}
