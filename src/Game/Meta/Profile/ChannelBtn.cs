/*
 * Finds the event behind a DressChannel on reload and shows whether the player can go there now.
 * Changes to the event's opening or to the event system's unlock refresh the button, and a click
 * opens the event's window.
 */
using EducationUI;

namespace ButtonUI;

/// <summary>Names the event that gives a portrait, title or costume, and leads there while the event is open.</summary>
public partial class ChannelBtn
{
    private EducationNode educationNode = null!;
    private DressChannel from = null!;

    public DressEvent? Source { get; private set; }

    public bool CanGoToEvent =>
        Source != null && educationNode.mainData.unlockSystemDataRoot.hdUnlockData.isUnlock && Source.IsOpen();

    public void reload(EducationNode educationNode, DressChannel from)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.from, Source) = (educationNode, from, from.EventIn(educationNode.mainData));
        lockLabel.Text = LocalizedUtils.StringForKey(from.Label);
        Scope.Listen(Source?.OpenData, it => it.changeOpenAction += _ => reloadChannel());
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.hdUnlockData, _ => reloadChannel());
    }

    /// <summary>
    /// Attached once at creation rather than in reload, which runs for each newly selected item and
    /// would otherwise add a handler each time.
    /// </summary>
    protected override void OnCreated() => Clicked.Add(onClickChannelBtn);

    private void reloadChannel() => isUnlocked.SelectedIndex = CanGoToEvent ? 1 : 0;

    private void onClickChannelBtn()
    {
        // CanGoToEvent is true just when Source is not null, which justifies the "!" below.
        if (from.Event != null && !educationNode.checkRewardChannelFobbiden(from.Event) && CanGoToEvent)
            PopupManager.Instance.ShowWindow(Source!.MakeWindow());
    }
}
