/*
 * Compares the texts on the sixth day of an event's week with those on the seventh, when nothing
 * may point to a tomorrow. Pass moves the clock first and the calendar after it, then plays on so
 * that pages opened later show the new day.
 */
using GQHDUI;
using WeekHDUI;

namespace Game.Tests.Events;

/// <summary>On its last day an event promises nothing for tomorrow.</summary>
public sealed class LastDayTests : GameTest
{
    [Theory]
    [InlineData(6, "今天的籤求完了，明天請早", "每日任務重來")]
    [InlineData(7, "籤求完了，籤筒也該收了", "今天是最後一天")]
    public void Lots_and_the_trees_tasks(int day, string drawn, string tasks)
    {
        EnterInWeek(2);
        var lots = Hub.kfqdData2!;
        for (var today = 1; today <= day; today++)
        {
            if (today > 1)
                Pass(days: 1);
            // Each day has one free draw and three others, which uses up the day's lots.
            for (var draw = 0; draw < 4; draw++)
                Hub.addKFQDCount(byFree: draw == 0, lots, null);
        }

        // Without the page the pair is empty, so the comparison fails instead of throwing.
        Assert.Equal((drawn, "claimed"), OpenFromList<GQHDWindow>(lots).Page<GQHDNode>() is { } page ? (page.doneLabel.Text, page.status.SelectedPage) : default);
        Popups.HideAllWindow();
        Assert.Contains(Reading.Of(OpenFromList<TreeHDWindow>(Hub.treeHDData1!)), line => line.Contains(tasks));
    }

    [Theory]
    [InlineData(6, "後換班", "明日再來")]
    [InlineData(7, "今天是最後一班", "打完收工")]
    public void The_masters_on_duty(int day, string shift, string beaten)
    {
        EnterInWeek(4);
        Pass(days: day - 1);
        var page = OpenFromList<WeekHDWindow>(Hub.weekHDData3!).Page<WeekHDTrialNode>()!;
        Assert.EndsWith(shift, page.refreshLabel.Text);
        Assert.Equal(beaten, page.enterBtn.finishLabel.Text);
    }

    private static void Pass(int days)
    {
        Skip(TimeSpan.FromDays(days));
        TurnCalendar();
        Play(2);
    }
}
