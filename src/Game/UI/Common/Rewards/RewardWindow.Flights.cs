/*
 * Equips the new pieces and, on closing, sends each reward to its place on the main screen. PutOn
 * has to run before SendRewardsHome, because it prepares equipText and decides which weapons are
 * worn. SendRewardsHome then walks the current page and picks a flight or a text by reward type.
 * It relies on the cells of the list still being there, so CloseBtnEvent calls it before the base
 * class closes the window.
 */
using CommonUI;
using EducationUI;

namespace Game.UI;

/// <summary>When the window closes, the rewards fly to their counters, and the hero shows how he has grown.</summary>
public partial class RewardWindow
{
    private const float ToldFor = 2;

    /// <summary>
    /// Written by PutOn and told on closing; while empty, Tell stays silent.
    /// </summary>
    private string equipText = "";

    private void PutOn()
    {
        List<EquipmentInstance> worn = [];
        Dictionary<string, double> gain = [];
        foreach (var one in curSegReward)
        {
            // The order matters: equipEquipment acts on the hero, so it is reached only for a real
            // item and with the main screen present. A null result leaves the item out of the
            // text.
            if (one is not { rewardType: SimpleRewardType.Equipment, rewardInstance: EquipmentInstance item }
                || !HasMainScreen || educationData.equipEquipment(item) == null)
                continue;

            worn.Add(item);
            // Adds up equal properties over all worn pieces: 10 and 15 of one key are told as 25.
            foreach (var (key, value) in item.properties)
                gain[key] = gain.GetValueOrDefault(key) + value;
        }

        equipText = worn switch
        {
            [] => "",
            [var only] =>
                LocalizedUtils.Format("装备{0},{1}", StringConvert.colorString(only.name), BattleProperty.getPropertyDesc(gain)),
            _ => BattleProperty.getPropertyDesc(gain),
        };
    }

    private void SendRewardsHome()
    {
        // The callback may have left the main screen, or closed all windows.
        if (!HasMainScreen)
            return;

        Tell("getBook", equipText);
        Dictionary<string, double> properties = [];
        // Settles the cells' positions first, since the flights start from them.
        viewNode.rewardList.LayoutNow();
        for (var i = 0; i < curSegReward.count; i++)
        {
            var (one, cell) = (curSegReward[i], CellOf(i));
            // An entry that fails its case's extra condition matches nothing and is passed over,
            // such as a book without needAdvancedAni.
            switch (one.rewardType)
            {
                case SimpleRewardType.Equipment when one.rewardInstance is EquipmentInstance item:
                    SendEquipment(educationNode, cell, item);
                    break;
                case SimpleRewardType.Book when needAdvancedAni && educationData.bookDataRoot.getData(one.rewardId) is { } book:
                    SendBook(educationNode, cell, book);
                    break;
                case SimpleRewardType.Property:
                    properties[BattlePropertyDataHandler.Instance.configRoot.getConfig(one.rewardId)!.key] = one.count;
                    break;
                case SimpleRewardType.EquipmentTryUse when needAdvancedAni && one.equipmentInstance is { } lent:
                    Tell(
                        "equipmentTryUse", LocalizedUtils.Format(
                            "开始试用{0}\n{1}", lent.name, BattleProperty.getPropertyDesc(lent.properties)));
                    break;
                case SimpleRewardType.Resource or SimpleRewardType.EquipmentChip:
                    educationNode.runResourceCollectAnimation(cell);
                    break;
                case SimpleRewardType.GetProp or SimpleRewardType.GetResource or SimpleRewardType.GetBucket:
                    educationNode.runGetResourceAnimation(cell);
                    break;
                case SimpleRewardType.Prop when one.rewardId is >= 1 and <= 4:
                    // Props 1 and 3 fly to the equipment tab, 2 and 4 to the store tab.
                    educationNode.FlyCopy(
                        cell, one.rewardId is 1 or 3 ? educationNode.uiNode.equipmentTabBtn : educationNode.uiNode.storeTabBtn);
                    break;
                case SimpleRewardType.Misc:
                    (one.rewardInstance as RewardMiscData)?.callback?.Invoke(cell);
                    break;
            }
        }

        // Told once after the loop, so several properties share one text.
        if (properties.Count > 0)
            Tell("addProperties", BattleProperty.getPropertyDesc(properties));
    }

    private static void SendBook(EducationNode main, ItemNode from, BookData book)
    {
        var text = book.config.propertys.Count > 0
            ? LocalizedUtils.Format("获得{0}\n{1}", book.name, book.getPropertyDesc())
            : LocalizedUtils.Format("获得{0}", book.name);
        // The text is handed over as a callback for the flight, and is dropped if the battle or
        // its hero is gone by then.
        main.FlyCopy(
            from, main.uiNode.trainingTabBtn, () => main.battleObject?.hero?.textObject.addText("getEquip", text, ToldFor, null, "normal"));
    }

    private void Tell(string key, string text)
    {
        if (text.Length > 0)
            hero?.textObject.addText(key, text, ToldFor, null, "normal");
    }

    /// <summary>A weapon that the hero has equipped flies to the weapon bar, everything else to the bag.</summary>
    private void SendEquipment(EducationNode main, ItemNode from, EquipmentInstance item)
    {
        // Null unless the piece is above Q3, is no material, and the window does not call back
        // early.
        Action? offerPacks = !immediateCallBack && item.config is { quality.id: > EquipmentQuality.Q3, isMaterial: false }
            ? main.activateEducationPack : null;
        if (!item.config.isWeapon || !item.equiped)
        {
            main.FlyCopy(from, main.uiNode.equipmentTabBtn, offerPacks);
            return;
        }

        var bar = main.battleUINode.equipmentSkillNode;
        // A weapon of the suit in use goes to the current slot, any other to the second one, also
        // when no suit is set.
        var isInHand = item.suitId == main.mainData.heroData.suitData?.id;
        var (place, landing, news) = isInHand
            ? (bar.curEquipNode, bar.getAni1, GuideNotification.Guide1CheckNotification)
            : (bar.otherEquipNode, bar.getAni2, GuideNotification.Guide3CheckNotification);
        if (!isInHand)
            hero?.enterToggleStay();
        // Hides the slot until the copy lands, or the weapon would be seen twice.
        place.Visible = false;
        // Hides the skills for the weapon in hand and otherwise leaves them as they were.
        bar.skillList.Visible &= !isInHand; // the skills come with their weapon
        main.FlyCopy(from, place, () =>
        {
            place.Visible = bar.skillList.Visible = true;
            // The guide is notified only after the landing animation has played.
            landing.Play(() => GuideDataHandler.PostNotification(news));
            offerPacks?.Invoke();
        });
    }
}
