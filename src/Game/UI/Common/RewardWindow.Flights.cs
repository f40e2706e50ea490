/*
 * Puts on the new equipment and sends each reward from its cell to its place on the main screen.
 * PutOn has to run before SendRewardsHome: it equips the pieces, which decides where a weapon
 * flies, and leaves in equipText what the hero will say. SendRewardsHome then goes through
 * curSegReward by type, and Fly carries a pooled copy of the cell above the windows.
 */
using System.Numerics;
using CommonUI;
using EducationUI;
using Engine.Tweens;
using Engine.UI;
using Game.Battle;
using Game.Core;
using Game.Data;
using Game.Meta.Equipments;
using Game.Meta.Rewards;

namespace Game.UI.Common;

/// <summary>When the window closes, everything flies to where it is kept, and the hero tells what he has gained.</summary>
// TODO: books, props, mail - their flights; equipment - what is on loan; shop - the offer that comes with fine equipment
public sealed partial class RewardWindow
{
    private const int OverWindows = 100;
    private const float SwellTime = 1 / 3f;
    private const float FlyTime = 0.75f;
    private const float ToldFor = 2;

    /// <summary>
    /// Written by PutOn and told by SendRewardsHome; while it is empty, Tell says nothing.
    /// </summary>
    private string equipText = "";

    private void PutOn()
    {
        List<EquipmentInstance> worn = [];
        Dictionary<string, double> gain = [];
        foreach (var one in curSegReward)
        {
            // The condition itself does the equipping. A piece counts as worn only if
            // equipEquipment returns something; without educationData none does.
            if (one is not { rewardType: SimpleRewardType.Equipment, rewardInstance: EquipmentInstance item }
                || educationData?.equipEquipment(item) == null)
                continue;

            worn.Add(item);
            // Adds up by key over the pieces worn: 10 and 5 under the same key give 15.
            foreach (var (key, value) in item.properties)
                gain[key] = gain.GetValueOrDefault(key) + value;
        }

        // A single piece is named along with its properties; several are told only as their sum.
        equipText = worn switch
        {
            [] => "",
            [var only] => LocalizedUtils.Format("装备{0},{1}", StringConvert.colorString(only.name), BattleProperty.getPropertyDesc(gain)),
            _ => BattleProperty.getPropertyDesc(gain),
        };
    }

    private void SendRewardsHome()
    {
        // Whoever was called back may have left the main screen, or closed all windows.
        if (educationNode is not { } main)
            return;

        Tell("getBook", equipText);
        Dictionary<string, double> properties = [];
        // The flights start from where the cells lie, so the list must be laid out before their
        // positions are read.
        View.rewardList.LayoutNow();
        for (var i = 0; i < curSegReward.count; i++)
        {
            var (one, cell) = (curSegReward[i], CellOf(i));
            switch (one.rewardType)
            {
                // Equipment without an instance matches no case and is passed over.
                case SimpleRewardType.Equipment when one.rewardInstance is EquipmentInstance item:
                    SendEquipment(main, cell, item);
                    break;
                case SimpleRewardType.Property:
                    // Only collected here, so that the hero tells all properties in one text after
                    // the loop.
                    properties[BattlePropertyDataHandler.Instance.configRoot.getConfig(one.rewardId)!.key] = one.count;
                    break;
                case SimpleRewardType.Resource:
                    main.runResourceCollectAnimation(cell, one.rewardId, one.count);
                    break;
                case SimpleRewardType.EquipmentChip:
                    main.runResourceCollectAnimation(cell, Resource.Q0EChip, one.count);
                    break;
                case SimpleRewardType.Misc:
                    (one.rewardInstance as RewardMiscData)?.callback?.Invoke(cell);
                    break;
            }
        }

        if (properties.Count > 0)
            Tell("addProperties", BattleProperty.getPropertyDesc(properties));
    }

    private void Tell(string key, string text)
    {
        // No text, no bubble; the hero may also be missing.
        if (text.Length > 0)
            hero?.textObject.addText(key, text, ToldFor, null, "normal");
    }

    /// <summary>A weapon that he has taken up lands in the bar, all else in his bag.</summary>
    private void SendEquipment(EducationNode main, ItemNode from, EquipmentInstance item)
    {
        // Armour, and a weapon that PutOn did not equip, go to the bag's tab, with nothing to do
        // on arrival.
        if (!item.config.isWeapon || !item.equiped)
        {
            Fly(main, from, main.uiNode.tabNode.tabBtn5, null);
            return;
        }

        var bar = main.battleUINode.equipmentSkillNode;
        // The weapon belongs to the suit now in use or to the other one, and this picks its slot,
        // the landing animation and the guide's notification.
        var isInHand = item.suitId == main.mainData.heroData.suitData?.id;
        var (place, landing, news) = isInHand
            ? (bar.curEquipNode, bar.getAni1, GuideNotification.Guide1CheckNotification)
            : (bar.otherEquipNode, bar.getAni2, GuideNotification.Guide3CheckNotification);
        if (!isInHand)
            hero?.enterToggleStay();
        // Hidden during the flight, so that the weapon is not seen in the bar before it lands. The
        // arrival shows it again.
        place.Visible = false;
        Fly(main, from, place, () =>
        {
            place.Visible = true;
            landing.Play(() => GuideDataHandler.PostNotification(news));
        });
    }

    /// <summary>
    /// The cell must hold a rewardCfg, from which the flying copy is filled. The target is read
    /// once at the start, so a later move of it is not followed.
    /// </summary>
    private static void Fly(EducationNode main, ItemNode from, UIObject to, Action? arrived)
    {
        var flying = main.popItemNode()!;
        flying.reload(from.rewardCfg!);
        flying.hideBg.SelectedIndex = flying.hideStar.SelectedIndex = flying.hideLabel.SelectedIndex = 1;
        (flying.SortingOrder, flying.Touchable, flying.Scale) = (OverWindows, false, Vector2.One);
        UIRoot.Instance.AddChild(flying);
        // With the middle as anchor, the copy swells in place, and both ends of the flight are
        // given as centres.
        flying.SetPivot(0.5f, 0.5f, asAnchor: true);
        flying.Position = from.ToRoot(from.Size / 2);
        var target = to.ToRoot(to.Size / 2);
        // First it swells to 1.5 times its size in a third of a second, then it shrinks while it
        // moves, as Join runs both together: about 1.08 seconds in all.
        var flight = UIAction.createSequence(flying)
            .Append(UITweenConvert.scaleTo(flying, new Vector2(1.5f), SwellTime))
            .Append(UITweenConvert.scaleTo(flying, Vector2.One, FlyTime))
            .Join(UITweenConvert.moveTo(flying, target, FlyTime));
        flight.Ease = Ease.InQuint;
        flight.OnCompleted = () =>
        {
            UIEffect.Play(UIEffect.Arrival, UIRoot.Instance, target);
            // The copy goes back to the main screen's pool before the callback runs, so arrived
            // must not use it.
            main.pushItemNode(flying);
            arrived?.Invoke();
        };
    }
}
