/*
 * Lets the player hit one part of a house and pays according to whether a shield held. ShowTarget
 * draws the house, and a click on a part goes to Aim, which asks the server about a shield only if
 * the target is a real user. Hit then plays the result, and Report pays after the animation.
 * partData is both the choice and the lock against a second one, and ruinSucc carries the outcome
 * to Pay.
 */
using Messages;
using TourUI;

namespace Game.Modes;

/// <summary>The player chooses a part of another player's house and ruins it. A shield halves the reward.</summary>
public sealed class TourRuinWindow(TourData tourData, Action<TourData>? callback)
    : TourVisitWindow<TourRuinMainNode, TourRuinNode>(tourData, callback)
{
    /// <summary>Seconds for which the hit is visible before the reward covers it.</summary>
    private const float ReportDelay = 0.9f;

    private HouseData houseData = null!;
    private HousePartData? partData;
    private bool ruinSucc;

    private static AllInteractGetHttpRequest? ShieldQuestion => HttpUtils.Instance?.allInteractGetRequest;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.switchBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new FriendSelectWindow(ChangeTarget)));
        viewNode.heroNode.reload(educationNode);
        ShowTarget();
    }

    /// <summary>
    /// Also reached when the window closes before a choice. The first part then stands in for the
    /// missing one, and ruinSucc still has its initial value false.
    /// </summary>
    protected override SimpleRewardListConfig Pay() =>
        educationData.endRuin(tourData, partData ?? houseData.partList[0], ruinSucc);

    /// <summary>Shows a house without asking the server for the real one, since all houses have the same parts.</summary>
    private void ShowTarget()
    {
        viewNode.friendNode.reload(tourData);
        viewNode.heroNode.Dress(tourData.friend);
        houseData = educationData.houseDataRoot.dataList.getRandomOne()!;
        viewNode.titleLabel.Text = houseData.name;
        viewNode.scene.ShowFinished(houseData);
        viewNode.list.Fill(houseData.partList, (TourRuinPartCellNode cell, HousePartData part) =>
        {
            // ShowTarget runs again for a new target. Renewing the cell's scope before attaching
            // the click keeps a handler for the previous house's part from aiming too.
            cell.Scope.Renew();
            (cell.nameLabel.Text, cell.icon.Url) = (part.name + LocalizedUtils.Format("修炼"), part.config.url);
            cell.Scope.On(cell.Clicked, () => Aim(part));
        });
    }

    private void ChangeTarget(FriendModel? friend)
    {
        if (friend == null)
            return;

        // Has to come before ShowTarget, which reads the friend from tourData. A null friend
        // leaves the target as it was.
        educationData.changeRuinTarget(tourData, friend);
        ShowTarget();
    }

    private void Aim(HousePartData part)
    {
        // Only the first choice counts. It is stored before the server is asked, so closing the
        // window during the wait still pays for the chosen part.
        if (partData != null)
            return;

        (partData, viewNode.Touchable) = (part, false);
        if (!tourData.realFriendUser || ShieldQuestion is not { } question)
        {
            Hit(part, hasShield: false);
            return;
        }

        // The listener is attached before the request is sent. A failed request, an answer without
        // data and a missing "shield" entry all count as no shield, so the visit goes on in each
        // case.
        Scope.Fresh(nameof(ShieldQuestion)).Listen(question, it =>
        {
            it.requestSuccEvent += _ => Hit(part, it.answer.Data?.Infos.GetValueOrDefault("shield") > 0);
            it.requestFailEvent += _ => Hit(part, hasShield: false);
        });
        question.request(tourData.friend.userId);
    }

    private void Hit(HousePartData part, bool hasShield)
    {
        // Stops listening before the hit plays, so that a later answer to the same request object
        // can't trigger a second hit and a second payment.
        Scope.Drop(nameof(ShieldQuestion));
        ruinSucc = !hasShield;
        if (ruinSucc)
        {
            // Shows the chosen part one level below its maximum and the others at their maximum: a
            // part with 5 levels drops to 4. If the shield holds, the scene stays as it is.
            viewNode.scene.Show(houseData, one => one == part ? one.maxLevel - 1 : one.maxLevel);
            UIEffect.Play("eft_ui_32", viewNode, viewNode.scene.PlaceOf(part, viewNode), 1.5f);
            viewNode.hitAni.Play();
        }

        GameSoundManager.playSFX(ruinSucc ? "HouseBreaks" : "HouseHolds");
        viewNode.heroNode.playHurt(() => Scope.After(ReportDelay, () => Report(part)), ruinSucc, part);
    }

    private void Report(HousePartData part)
    {
        var name = Markup.Escape(tourData.friend.userName);
        if (ruinSucc)
            PayAndTell(LocalizedUtils.Format("干扰成功"), LocalizedUtils.Format("{0}的{1}退步了1级，你获得：", name, part.name));
        else
            PayAndTell(LocalizedUtils.Format("干扰失败"), LocalizedUtils.Format("{0}用金钟罩抵挡了你的干扰，你获得：", name));
    }
}
