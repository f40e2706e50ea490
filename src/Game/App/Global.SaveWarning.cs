using CommonUI;

namespace Game.App;

/// <summary>The warning over every screen while the player's progress can't be written to the disk.</summary>
public sealed partial class Global
{
    /// <summary>Null while everything is saved.</summary>
    public SaveWarningNode? SaveWarning { get; private set; }

    internal void ShowSaveWarning(bool shown)
    {
        if (!shown)
        {
            SaveWarning?.Dispose();
            SaveWarning = null;
        }
        else if (SaveWarning is not { IsDisposed: false } && CanShowNotices && SaveWarningNode.CreateInstance() is { } band)
        {
            band.SortingOrder = powerSavingNodeOrder + 1;
            band.Touchable = false;
            UIRoot.Instance.AddChild(SaveWarning = band);
        }
    }
}
