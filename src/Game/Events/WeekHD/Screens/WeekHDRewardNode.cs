/*
 * Draws the packs that stand in the event's places, and a bar of gifts for the number bought. The
 * purchase of a pack on display refills the list, while the bar listens to the reward data's own
 * purchase event and moves after a delay. Each gift node follows the events of its stage. A tap on
 * a gift tries to claim it first and falls back to a preview when nothing was given.
 */
using EducationUI;
using HDCommonUI;

namespace WeekHDUI;

/// <summary>The event's packs, and the gifts for buying several.</summary>
public sealed partial class WeekHDRewardNode : EventPage<WeekHDData>
{
    protected override void Show()
    {
        Scope.Listen(Event, it => it.startRewardAction += _ => reloadView());
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (item, _) =>
        {
            if (Event.curRewardData?.itemList.Exists(place => place.store == item.id) == true)
                reloadView();
        });
        reloadView();
        if (Event.curRewardData is { } rewardData)
            stageNode.reload(educationNode, rewardData);
    }

    private void reloadView()
    {
        // OfType leaves out the places for which getData finds no store item.
        List<StoreItemData> packs =
        [
            .. (Event.curRewardData?.itemList ?? [])
                .Select(place => educationData.storeDataRoot.getData(place.store))
                .OfType<StoreItemData>(),
        ];
        // False sorts before true and OrderBy is stable, so packs in cooldown go to the end and
        // the order is otherwise kept. IndexOf passes the position before sorting: if the first of
        // two packs is in cooldown, the second is drawn first but still gets index 1.
        nodeList.Fill(
            packs.OrderBy(static item => item.cost.limit.inCooldown),
            (EventStoreCellNode cell, StoreItemData item) => cell.reload(educationNode, Event, item, packs.IndexOf(item)));
    }
}

/// <summary>The number of packs that the player has bought, on a bar with a gift at each goal.</summary>
public sealed partial class WeekHDRewardStageNode
{
    /// <summary>
    /// Together 1.1 seconds, the same as OpenDelay in the gift node. Change them together, or a
    /// gift lights up before the bar has reached it or well after.
    /// </summary>
    private const float FillDelay = 0.8f, FillTime = 0.3f;

    public void reload(EducationNode mainNode, WeekHDRewardData rewardData)
    {
        Scope.Renew(mainNode);
        var number = 0;
        foreach (var gift in rewardData.stageList)
        {
            // Each holder is a bar of its own laid over the main one. With Max at 1, its Value is
            // the fraction at which the gift stands; places are numbered from 1.
            var holder = WeekHDStageRewardNodeBar.CreateInstance()!;
            AddChild(holder);
            (holder.Position, holder.Max, holder.Value) = (bar.Position, 1, ChestBar.PlaceOf(++number, ChestBar.ThreePlaces));
            holder.node.reload(mainNode, gift);
            // Holders are added at each reload, so the scope gets their disposal; otherwise a
            // further reload would stack new gifts on the old ones.
            Scope.Defer(holder.Dispose);
        }

        bar.Max = 1;
        bar.Value = Filled();
        // Filled runs only when the delay is over, so the label changes as the bar starts to move,
        // and purchases made meanwhile are counted.
        Scope.Listen(rewardData, it => it.buyStoreItemEvent += (_, _) => Scope.After(FillDelay, () => bar.AnimateTo(Filled(), FillTime)));

        float Filled()
        {
            countLabel.Text = LocalizedUtils.Format("已购买\n{0}个", rewardData.totalCount);
            var goals = rewardData.stageList.Select(static gift => gift.config.count);
            return ChestBar.ValueAt(rewardData.totalCount, goals, ChestBar.ThreePlaces);
        }
    }
}

/// <summary>A gift on the bar of bought packs. A tap claims it when it is ready, and otherwise shows what it is.</summary>
public sealed partial class WeekHDRewardStageChestNode
{
    /// <summary>Seconds before an earned gift lights up, so that the bar has reached it.</summary>
    private const float OpenDelay = 1.1f;

    public void reload(EducationNode mainNode, WeekHDRewardStageData gift)
    {
        Scope.Renew(mainNode);
        taskCountLabel.Text = $"{gift.config.count}";
        rewardPage.SelectedPage = gift.Reward.count > 1 ? "more" : "one";
        itemNode.reload(gift.Reward);
        rewardNode.reload(mainNode, gift.Reward);
        Scope.Listen(gift, it =>
        {
            it.resetAction += _ => reloadView();
            it.claimAction += _ => reloadView();
            it.completeAction += _ => Scope.After(OpenDelay, reloadView);
        });
        Scope.On(Clicked, onClickBtn);
        reloadView();

        void reloadView() => status.SelectedPage = gift.status switch
        {
            WeekHDRewardStageStatus.Lock => "Lock",
            WeekHDRewardStageStatus.Unlock => "Unlock",
            _ => "Claim",
        };

        void onClickBtn()
        {
            // Null means that nothing was claimed. Several rewards then toggle the mask page
            // between 0 and 1, and a single one opens its info window.
            if (mainNode.mainData.claimWeekHDRewardStage(gift) is { } given)
            {
                PopupManager.Instance.ShowWindow(new RewardWindow(given));
            }
            else if (gift.Reward.count > 1)
            {
                maskPage.SelectedIndex = 1 - maskPage.SelectedIndex;
                Parent!.Parent!.AddChild(Parent); // in front of the other gifts
            }
            else
            {
                PopupManager.Instance.ShowWindow(new ItemInfoWindow(gift.Reward[0]));
            }
        }
    }
}
