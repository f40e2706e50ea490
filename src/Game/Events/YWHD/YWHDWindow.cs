using HDCommonUI;
using YWHDUI;

namespace Game.Events;

/// <summary>The event that pays gems for the age of the player's account.</summary>
public sealed class YWHDWindow(YWHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override EventPage? MakePage(string module)
    {
        if (module == HDModule.YWHD)
            return YWHDRewardNode.CreateInstance();
        if (module != HDModule.YWHD2)
            return null;

        var tasks = TaskPage();
        tasks.Guides = true;
        tasks.Above.Add(EventRow.Of<HDTaskTitleLabel>(HDTaskTitleLabel.URL, row =>
            row.Scope.EverySecond(() => row.Text = LocalizedUtils.Format("这一趟来了{0}天", data.onlineDay))));
        return tasks;
    }

    protected override string BadgeOf(string module) => module == HDModule.YWHD ? data.CourseTabKey : data.redPointTaskTabKey;
}

/// <summary>The player's history as a picture to share. Sharing gives no reward.</summary>
public sealed class YWHDShareWindow(YWHDData data) : BattleWindow<YWHDShareMainNode, YWHDShareNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.card.Show(new PlayerHistory(educationData, YWHDShareObjNode.Color), data);
        viewNode.okBtn.Clicked.Add(() => ShareScreenshotsTextHelper.Share(viewNode.card));
    }
}
