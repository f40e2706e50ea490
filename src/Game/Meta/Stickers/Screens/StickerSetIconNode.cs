/*
 * Shows one set as a tile: reload ties it to a set and redraws it after each addStickerAction, and
 * a tap opens that set in a window.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The cover of a set with its progress. A tap opens the set.</summary>
public partial class StickerSetIconNode
{
    private StickerSetData stickerSetData = null!;

    /// <summary>
    /// The handler reads the field when tapped, so it opens the set of the latest reload.
    /// </summary>
    protected override void OnCreated() => Clicked.Add(() => PopupManager.Instance.ShowWindow(new StickerSetWindow(stickerSetData)));

    public void reload(EducationNode educationNode, StickerSetData stickerSetData)
    {
        Scope.Renew(educationNode);
        this.stickerSetData = stickerSetData;
        Scope.Listen(educationNode.mainData, it => it.addStickerAction += reloadView);
        Scope.BindBadge(RedPointKey.StickerTab + stickerSetData.id, redPoint);
        reloadView();
    }

    private void reloadView()
    {
        var set = stickerSetData;
        // Owning 8 of 9 stickers gives "lock", 9 of 9 "complete".
        status.SelectedPage = set.curOwnCount < set.maxCount ? "lock" : "complete";
        (bg.Url, star.Url, title.Text) = (set.config.setBg, set.stickerDataList.LastOrDefault()?.config.icon ?? "", set.name);
        (bar.Max, bar.Value) = (set.maxCount, set.curOwnCount);
    }
}
