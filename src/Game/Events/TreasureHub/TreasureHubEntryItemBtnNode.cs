/*
 * Fills one entry from its config and connects it to the bonus event that its type names. The type
 * decides three things together, which Lead then sets up: the window that a tap opens, the badge
 * that drives the red dot, and the time that is counted down.
 */
using EducationUI;

namespace TreasureHubUI;

/// <summary>One bonus. A tap opens its window.</summary>
public partial class TreasureHubEntryItemBtnNode
{
    public void reload(EducationNode educationNode, TreasureHubEntryConfig entryConfig)
    {
        Scope.Renew(educationNode);
        entryBgLoader.Url = entryConfig.DisplayResource;
        entryTitleLabel.Text = LocalizedUtils.StringForKey(entryConfig.Title);
        entryDescLabel.Text = LocalizedUtils.StringForKey(entryConfig.Desc);
        remainTimeLabel.Text = LocalizedUtils.StringForKey("距离活动结束：");
        var hub = educationNode.mainData;
        // A type without a case here still gets its picture and texts, but no tap, badge or
        // countdown.
        switch (entryConfig.TreasureType)
        {
            case TreasureType.ValueTreasure:
                Lead(hub.loginBonusDataRoot?.openData, RedPointKey.LoginBonusSideBtn, static () => new LoginBonusWindow());
                break;
            case TreasureType.EquipmentTreasure:
                Lead(hub.equipmentBonusDataRoot.openData, RedPointKey.EquipmentBonus, static () => new EquipmentBonusWindow());
                break;
            case TreasureType.TrialTreasure:
                Lead(hub.trialBonusDataRoot.openData, RedPointKey.TrialBonus, static () => new TrialBonusWindow());
                break;
        }
    }

    private void Lead(OpenData? openData, string badge, Func<Window> makeWindow)
    {
        // The window is made at each tap, not when the entry is filled.
        Scope.On(Clicked, () => PopupManager.Instance.ShowWindow(makeWindow()));
        Scope.BindBadge(badge, it => redPointStatus.SelectedPage = it.isRedPoint ? "redPoint" : "normal");
        // The remaining time is read anew every second. It shows as 0 when there is no open data
        // or the time has run out.
        Scope.EverySecond(() =>
            remainTimeValue.Text = DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(openData?.remainTime ?? 0, 0)));
    }
}
