/*
 * Draws prizes from the open chest and shows the result on cells that lag behind the data. A tap
 * runs clickBtnEvent, which has educationData.ThawChestHDReward change the data, sends a light
 * along the cells chosen by WayTo, and calls reloadView when the light has stopped. While status
 * is Stay, the window takes no touches and the cells keep the old chest, which WayTo relies on.
 */
using EducationUI;

namespace ChestHDUI;

/// <summary>
/// The page with the open chest. A prize is given and saved first; then a light hops over the remaining prizes and stops on it.
/// </summary>
public sealed partial class ChestHDChestNode : EventPage<ChestHDData>
{
    private const int Hops = 3;

    private List<ChestHDRewardNode> chestHDRewardNodes = [];

    public ChestHDChestNodeStatus status
    {
        get;
        private set
        {
            field = value;
            // Blocks the whole window while the light runs, so a tap can't start a second draw
            // over the first.
            window.Touchable = value != ChestHDChestNodeStatus.Stay;
        }
    }

    protected override void Show()
    {
        chestHDRewardNodes = [.. Children.OfType<ChestHDRewardNode>()];
        Scope.On(btn.Clicked, clickBtnEvent);
        Scope.Listen(Event, it => it.changeCountAction += _ =>
        {
            // A redraw during the light would give away the prize, or already show the next chest
            // if the last prize was drawn.
            if (status != ChestHDChestNodeStatus.Stay)
                reloadView();
        });
        reloadView();
    }

    private void reloadView()
    {
        var chest = Event.curRewardList;
        places.SelectedPage = chest.Count switch { <= 3 => "three", <= 6 => "six", _ => "ten" };
        foreach (var (place, cell) in chestHDRewardNodes.Index())
        {
            cell.Visible = place < chest.Count; // the last chest may hold fewer
            if (cell.Visible)
                cell.reload(chest[place]);
        }

        boxList.Fill(Enumerable.Range(0, Event.ChestCount), (ChestHDBoxNode box, int place) =>
        {
            box.kind.SelectedIndex = place % box.kind.PageCount;
            // Once all prizes are claimed, ChestIndex equals ChestCount, so all boxes come out as
            // empty.
            box.status.SelectedPage = place < Event.ChestIndex ? "empty" : place == Event.ChestIndex ? "open" : "closed";
        });
        // Counts over all chests, not just the open one.
        var left = Event.rewardList.Count(static reward => !reward.isClaimed);
        restLabel.Text = LocalizedUtils.Format("还剩{0}/{1}件", left, Event.rewardList.Count);
        btn.ShowTickets(Event.hdPoint);
        isEmpty.SelectedIndex = left == 0 ? 1 : 0;
    }

    private void clickBtnEvent()
    {
        if (Event.hdPoint < 1)
        {
            Toast.Show("通过开箱任务获取铃铛！");
            return;
        }

        // Must be set before the draw, so that a count change caused by it doesn't redraw the
        // cells.
        status = ChestHDChestNodeStatus.Stay; // the cells still show the chest as it was
        if (educationData.ThawChestHDReward(Event) is not var (drawn, realReward))
        {
            // Without this reset the window would stay untouchable, as no light runs to end the
            // Stay status.
            status = ChestHDChestNodeStatus.Over;
            Toast.Show("奖励已经全部抽取完了");
            return;
        }

        HoppingLight.Run(this, WayTo(drawn).Select(static cell => cell.isSelected), () =>
        {
            status = ChestHDChestNodeStatus.Over;
            PopupManager.Instance.ShowWindow(new RewardWindow(realReward));
            reloadView();
        });
    }

    /// <summary>
    /// The cells that the light visits: up to three random unclaimed prizes, never the same twice in a row, then the drawn one.
    /// </summary>
    private List<ChestHDRewardNode> WayTo(ChestHDRewardData drawn)
    {
        // The drawn prize is already marked as claimed, so it isn't among these.
        var left = chestHDRewardNodes.FindAll(static cell => cell is { Visible: true, Reward.isClaimed: false });
        List<ChestHDRewardNode> way = [];
        // Capping the hops at the number of cells keeps the choice from running empty: one cell
        // gets one hop, and two cells take turns.
        for (var hop = Math.Min(left.Count, Hops); hop > 0; hop--)
            way.Add(left.FindAll(cell => way.Count == 0 || cell != way[^1]).getRandomOne()!);
        // The cells still hold the prizes of the old chest, so the drawn one is found even if the
        // next chest has opened in the data.
        return [.. way, chestHDRewardNodes.Find(cell => cell.Reward == drawn)!];
    }
}

/// <summary>A prize in the chest.</summary>
public sealed partial class ChestHDRewardNode
{
    public ChestHDRewardData Reward { get; private set; } = null!;

    public void reload(ChestHDRewardData rewardData)
    {
        Scope.Renew();
        Reward = rewardData;
        var prize = EducationNode.Instance!.mainData.Offered(rewardData.config.reward, rewardData.isClaimed);
        // Needs a reward with at least one entry.
        var first = prize[0];
        node.reload(prize);
        node.FollowName(Scope, () =>
        {
            var title = node.nameLabel.Text;
            // A configured name wins. Otherwise a resource shows its amount, so the title Gold
            // with a count of 50 becomes Goldx50.
            nameLabel.Text = rewardData.config.name
                ?? (first is { rewardType: SimpleRewardType.Resource, count: > 1 } ? $"{title}x{first.count}" : title);
        });
        isClaimed.SelectedIndex = rewardData.isClaimed ? 1 : 0;
    }
}
