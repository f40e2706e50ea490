using EducationUI;

namespace ClanUI;

/// <summary>The buildings on the clan's mountain, and the windows that they open.</summary>
public partial class ClanSceneNode
{
    public void reload(EducationNode educationNode, ClanData clanData)
    {
        Scope.Renew(educationNode);
        Lead(SceneNode.detialBtn, () => new ClanDetailWindow(clanData));
        Lead(SceneNode.taskBtn, () => new ClanTaskWindow(clanData));
        Lead(SceneNode.shopBtn, () => new ClanStoreWindow(clanData));
        Lead(SceneNode.trialBtn, () => new ClanTrialWindow());
        Lead(searchBtn, () => new ClanSearchWindow());
        SceneNode.platformBtn.Locked.SelectedPage = "yes";
        Scope.On(SceneNode.platformBtn.Clicked, () => Toast.Show("暂未开放，敬请期待"));

        Mark(SceneNode.taskBtn, RedPointKey.ClanTaskBtn);
        Mark(SceneNode.detialBtn, RedPointKey.ClanDetailBtn);
        chatNode.reload(educationNode.mainData, clanData);
        topNode.reload(educationNode.mainData, clanData);
    }

    private void Lead(Button place, Func<Window> window) =>
        Scope.On(place.Clicked, () => PopupManager.Instance.ShowWindow(window()));

    private void Mark(AreaButton place, string key) => Scope.BindBadge(key,
        badge => place.status.SelectedPage = !badge.isNew && (badge.isRedPoint || badge.isUpgrade) ? "redPoint" : "normal");
}
