/*
 * Shows the current board of coins and makes one draw for each accepted tap. clickBtnEvent lets
 * educationData.FlipCoin change the data, then calls Finish, either at once or after RunLight has
 * played. The nodes keep the old board until Finish calls reloadBoard, because the light has to
 * run over the coins as they lay before the draw. Meanwhile the Stay status bars the button.
 */
using HDCommonUI;

namespace CircleHDUI;

/// <summary>
/// The board of coins. A reward is given and saved first; then a light runs round the circle and stops on its coin.
/// </summary>
public sealed partial class CircleHDCircleNode : EventPage<CircleHDData>
{
    private const int LeastSteps = 20;
    private const float animAddInterval = 0.005f, RevealGap = 0.06f, LastReveal = 1.2f, finalAnimTime = 1;

    // For each circle: its places, the seconds between two steps of the light, and the steps before the light slows down.
    private static readonly (string Name, int Places, float Interval, int EvenSteps)[] Circles =
        [("outer", 20, 0.02f, 19), ("middle", 12, 0.03f, 10), ("inner", 4, 0.06f, 5)];

    public CircleHDCircleNodeStatus status
    {
        get;
        private set
        {
            field = value;
            // Any status but Stay also clears the grey, so a finished board has to be greyed again
            // afterwards.
            btn.Greyed = value == CircleHDCircleNodeStatus.Stay;
            btn.Touchable = !btn.Greyed;
        }
    }

    private BoolSettingSingleData SkipsReveal => educationData.settingData.skipCircleHDAnim;

    protected override void Show()
    {
        var stages = Event.stageList;
        // A bar also gets the stage before its own; for the first stage the index is -1, which
        // gives null.
        stageList.Fill(stages, (PointStageBar bar, HDStageData stage) => bar.reload(
            educationNode, Event, () => Event.totalHDPoint, stage, stages.ElementAtOrDefault(stages.IndexOf(stage) - 1),
            () => educationData.claimCircleHDStageReward(stage, Event)));
        animBox.Selected = SkipsReveal.value;
        Scope.On(animBox.Clicked, () =>
        {
            SkipsReveal.setValue(!SkipsReveal.value);
            educationData.saveSettingData();
        });
        Scope.On(btn.Clicked, clickBtnEvent);
        Scope.Listen(Event, it => it.changeCountAction += _ => ShowPoints());
        ShowPoints();
        reloadBoard();
    }

    /// <summary>
    /// Circles count from 1 but the table from 0: circle 2, place 5 is the node middleCircleNode5.
    /// </summary>
    private CircleHDRewardNode PlaceAt(int circle, int place) => GetChild<CircleHDRewardNode>($"{Circles[circle - 1].Name}CircleNode{place}")!;

    private void ShowPoints()
    {
        btn.countLabel.Text = $"{ObjectConvert.toMPLString(Event.hdPoint)}/1";
        descLabel.Text = LocalizedUtils.Format(
            "累计获得钱币可得龙年限定时装（累计获得{0}:{1}枚）",
            "<img src='ui://CommonUI/CircleHDPoint' width=70 height=70 />", ObjectConvert.toMPLString(Event.totalHDPoint));
    }

    private void reloadBoard()
    {
        for (var circle = 1; circle <= Circles.Length; circle++)
        {
            // A board may lack a circle or fill it in part; the places left over are cleared.
            var places = Event.curMap.rewardMap.GetValueOrDefault(circle) ?? [];
            for (var i = 0; i < Circles[circle - 1].Places; i++)
            {
                if (i < places.Count)
                    PlaceAt(circle, i).reload(Event, places[i], circle);
                else
                    PlaceAt(circle, i).Clear();
            }
        }

        // The choice to skip the light appears from the second board on.
        animBox.Visible = animPlate.Visible = Event.curMapID > 0;
        btn.Greyed = Event.IsFinished;
    }

    private void clickBtnEvent()
    {
        if (Event.hdPoint < 1)
        {
            Toast.Show("通过完成任务或者购买礼包获取新年钱币！");
            return;
        }

        if (Event.IsFinished)
        {
            Toast.Show("奖励抽取完毕！");
            return;
        }

        // Read before the draw, because the last arrow of a board moves curMapID on; a different
        // number afterwards means that the board is finished.
        var map = Event.curMapID;
        var given = educationData.FlipCoin(Event, out var key, out var circle);
        var isSwept = Event.curMapID != map;
        // Stays null if the board goes on or its rest held nothing, and Finish then shows the
        // reward without this window.
        var swept = !isSwept || given.count == 0 ? null : educationNode.Keep(new RewardWindow(given)
        {
            bgType = RewardWindowBgType.SpringFestival,
            title2 = LocalizedUtils.StringForKey("抽到幸运福袋，获得所有翻开奖励！"),
        });
        if (SkipsReveal.value)
            Finish(given, swept);
        else
            RunLight(key, circle, isSwept).Call(() => Finish(given, swept));
    }

    /// <summary>Runs the light over the nodes, which still show the board from before the draw.</summary>
    private TweenSequence RunLight(string key, int circle, bool isSwept)
    {
        status = CircleHDCircleNodeStatus.Stay;
        var (name, size, interval, evenSteps) = Circles[circle - 1];
        anim.SelectedPage = name;
        // Places without a reward are left out, so the light doesn't stop on gaps, and target is
        // an index into this list rather than a place number. The drawn key must be in it, as the
        // loop below ends only on target.
        CircleHDRewardNode[] places = [.. Enumerable.Range(0, size).Select(i => PlaceAt(circle, i)).Where(static node => node.rewardData != null)];
        var target = Array.FindIndex(places, node => node.rewardData!.key == key);
        var steps = UIAction.createSequence(this);
        // The last lit step is the first one from 20 on that falls on target. With 12 places and
        // target 3 that is step 27, since 27 % 12 = 3.
        for (var step = 0; step <= LeastSteps || (step - 1) % places.Length != target; step++)
        {
            // A copy for each round; the callbacks run later and would otherwise all see the final
            // value of step.
            var lit = step % places.Length;
            steps.Call(() =>
            {
                for (var i = 0; i < places.Length; i++)
                    places[i].isSelected.SelectedIndex = i == lit ? 1 : 0;
            });
            // Slows the light down after the even steps. On the middle circle steps 0 to 10 wait
            // 0.03 seconds, and step 20 waits 0.03 + 0.005 * 10 = 0.08.
            steps.Wait(interval + animAddInterval * Math.Max(0, step - evenSteps));
        }

        steps.Call(places[target].playAnim);
        // An arrow closes the circle, so the coins that were not claimed are turned up one after
        // another.
        if (places[target].rewardData!.IsArrow)
        {
            foreach (var node in places.Where(static node => node.rewardData is { IsArrow: false, status: not CircleHDRewardStatus.Claimed }))
                steps.Wait(RevealGap).Call(node.playAnim);
        }

        steps.Wait(LastReveal);
        // A finished board adds its effect and one more second before the caller's Finish runs.
        return !isSwept ? steps : steps.Call(() => UIEffect.Play("eft_ui_26", this, animGraph.Position)).Wait(finalAnimTime);
    }

    /// <param name="swept">The result of a board that is finished.</param>
    private void Finish(SimpleRewardListConfig given, RewardWindow? swept)
    {
        anim.SelectedIndex = 0;
        // Has to come before reloadBoard, which greys the button again once all boards are
        // finished.
        status = CircleHDCircleNodeStatus.Over;
        if (swept != null)
            PopupManager.Instance.ShowWindow(swept);
        else
            educationNode.ShowWonReward(given, btn);
        reloadBoard();
    }
}
