/*
 * Turns a tap on a part into payment, then a repair or an upgrade, then a delayed window with what
 * was earned. The hub's actions redraw bar and scene on the way, while report holds the window
 * until a timer, the end of the hero's strike or another tap shows it. After a finished house,
 * closing that window calls reloadView, which moves on to the next house.
 */
using TourUI;

namespace Game.Modes;

/// <summary>The house being built, with a row for each part that can be upgraded with silver.</summary>
public sealed class HouseWindow : BattleWindow<HouseMainNode, HouseNode>
{
    private const string Effect = "eft_ui_28";
    private const float EffectScale = 2;

    /// <summary>Seconds for which the new part is visible before its chest covers it.</summary>
    private const float ChestDelay = 0.9f;

    private HouseData currentHouseData = null!;

    /// <summary>Shows the chest of the last level, or a finished house; null if none is due.</summary>
    private Window? report;

    public override int showResource => Resource.LGPoint;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.heroNode.reload(educationNode);
        Scope.Listen(educationData, it =>
        {
            it.upgradePartAction += Celebrate;
            it.recoverPartAction += (_, part) => Celebrate(part);
            it.ruinPartAction += (_, _) => ShowProgress();
        });
        reloadView();
    }

    private void reloadView()
    {
        // Also runs as the callback of HouseUpgradeWindow, when this window may already be
        // disposed.
        if (IsDisposed || educationData.houseDataRoot.currentHouseData is not { } house)
            return;

        currentHouseData = house;
        viewNode.titleLabel.Text = house.name;
        viewNode.numberLabel.Text = $"{house.id}/{educationData.houseDataRoot.dataList.Count}";
        viewNode.list.Fill(house.partList, (HousePartCellNode row, HousePartData part) =>
        {
            row.reload(educationNode, house, part);
            // Must follow row.reload, which renews the row's scope that this subscription belongs
            // to.
            row.Scope.Listen(row, it => it.partOnClickEvent += partOnClickEvent);
        });
        viewNode.houseBar.reload(educationNode, house);
        viewNode.scene.Show(house);
        viewNode.heroNode.reloadView();
    }

    private void partOnClickEvent(HouseData house, HousePartData part)
    {
        // While a window is pending, a tap only brings it forward and buys nothing, so a finished
        // house is not upgraded further.
        if (report != null)
        {
            Report();
            return;
        }

        var price = house.PriceOf(part);
        if (price > educationData.totalLGPoint)
        {
            TourNotices.NotEnoughSilver();
            return;
        }

        educationData.costResource(Resource.LGPoint, price);
        // The price was read before this call, which changes the level it depends on. A null
        // result means that no chest is due.
        var chest = part.needRecover
            ? educationData.recoverHousePartRuinLevel(house, part, 1)
            : educationData.upgradeHousePart(house, part, 1);
        if (educationData.canPassHouse(house))
            Pass(house, chest ?? []);
        else if (chest != null)
        {
            report = educationNode.Keep(new RewardWindow(chest));
            Scope.After(ChestDelay, Report);
        }
    }

    private void Pass(HouseData house, SimpleRewardListConfig chest)
    {
        // Joins the last level's chest and the house prize in one window. passHouse has to run
        // before that window opens, because it shows the then current house as the next.
        SimpleRewardListConfig reward = [.. chest, .. educationData.passHouse(house)];
        UIEffect.Show(Effect, viewNode, viewNode.eftGraph.Position, 2 * EffectScale)?.runRemoveActionByAnimation("ui2");
        report = educationNode.Keep(new HouseUpgradeWindow(house, reward, reloadView));
        // If a tap has already shown the report, this later call finds null and does nothing.
        viewNode.heroNode.playAtk(Report);
    }

    private void Report()
    {
        if (report != null)
            PopupManager.Instance.ShowWindow(report);
        report = null;
    }

    private void Celebrate(HousePartData part)
    {
        ShowProgress();
        UIEffect.Play(Effect, viewNode, viewNode.scene.PlaceOf(part, viewNode), EffectScale);
    }

    private void ShowProgress()
    {
        viewNode.houseBar.reloadView();
        // Uses the field rather than the hub's current house, so the finished house stays in view
        // until reloadView.
        viewNode.scene.Show(currentHouseData);
    }
}
