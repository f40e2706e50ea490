using EducationUI;

namespace StoreUI;

/// <summary>The tab of one of the store's pages, with its badge and lock.</summary>
public partial class StoreTabBtn
{
    public StoreTabData tabData { get; private set; } = null!;

    public int index { get; set; }

    public RedPointObj redPointObj { get; private set; } = null!;

    public UnlockSystemData? unlockData { get; private set; }

    public string redPointKey => RedPointKey.StoreTab + tabData.id;

    public bool isUnlock => unlockData is not { isUnlock: false };

    public void reload(EducationNode educationNode, StoreTabData tabData)
    {
        Scope.Renew(educationNode);
        (this.tabData, Text) = (tabData, tabData.name);
        redPointObj = Scope.BindBadge(redPointKey, onRedPointStatusChange);
        unlockData = educationNode.mainData.unlockSystemDataRoot.getDataByKey(tabData.config.unlockSystemKey);
        Scope.BindUnlock(unlockData, isLocked);
    }

    // Unlike on other buttons, "new" takes precedence over the dot.
    private void onRedPointStatusChange(RedPointObj badge) =>
        redPointStatus.SelectedPage = badge.isNew ? "new" : badge.isRedPoint ? "redPoint" : "none";
}
