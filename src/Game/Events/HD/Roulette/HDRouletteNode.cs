using EducationUI;
using GuideUI;

namespace HDUI;

/// <summary>
/// The page of a roulette: the board of slots ("list"), and the prizes with a tick on those that were drawn ("list2").
/// </summary>
public abstract class HDRouletteNode : EventPage<HDData>
{
    private const float DrawTime = 1.5f;
    private const int StirStep = 11; // hops about the board without a visible order
    private const float StirPause = 2;
    private const int HandTaps = 3;

    private int stirred;

    private HDContentData Content => Event.currData!;

    protected override void Show()
    {
        GetChild<UIList>("list")!.Fill(Content.rouletteSlotList, (RouletteSlot cell, HDRouletteSlotData slot) =>
        {
            cell.reload(educationNode, slot);
            cell.Scope.On(cell.Clicked, () => onClickItem(slot));
        });
        GetChild<UIList>("list2")!.Fill(Content.rouletteItemList, (HDRouletteItemNode cell, HDRouletteItemData item) => cell.reload(item));
        if (GetChild<Button>("moreRewardBtn") is { } more)
            Scope.On(more.Clicked, () => PopupManager.Instance.ShowWindow(new HDSfRewardInfoWindow(Event, Content.rouletteItemList)));
        var point = Event.resourceType;
        GetChild<RichTextField>("hintLabel")!.Text =
            $"{StringConvert.iconString(Resource.getResourceIcon(point), 56, 56)} {Resource.getResourceDesc(point)}";
        ShowRest();
        Scope.After(StirPause, Tempt);
        if (Event.hdPoint > 0 && Content.rouletteSlotList.TrueForAll(static slot => slot.item == null))
            PointAtSlot();
    }

    /// <summary>While the player has points to spend, one slot after the other stirs.</summary>
    private void Tempt()
    {
        Scope.After(StirPause, Tempt);
        if (!isSelected || !Touchable || Event.hdPoint < 1)
            return;

        var closed = GetChild<UIList>("list")!.Children.OfType<RouletteSlot>().Where(static slot => slot.IsClosed).ToList();
        if (closed.Count > 0)
            closed[(stirred += StirStep) % closed.Count].GetTransition("stir")!.Play();
    }

    /// <summary>Who has not drawn anything yet is shown once that a slot is to be tapped.</summary>
    private void PointAtSlot()
    {
        var (hand, list) = (GetChild<GuideGesturesNode>("hand")!, GetChild<UIList>("list")!);
        list.LayoutNow();
        var slot = list.GetItem(list.ItemCount / 2)!;
        hand.Position = slot.ConvertTo(new(slot.Width / 2, slot.Height * 0.6f), this);
        hand.Visible = true;
        hand.Tap(HandTaps, () => hand.Visible = false);
    }

    private void ShowRest() => GetChild<TextField>("restLabel")!.Text =
        LocalizedUtils.Format("还剩{0}/{1}件", Content.roulettePoolList.Count, Content.rouletteItemList.Count);

    private void onClickItem(HDRouletteSlotData slot)
    {
        if (slot.item != null || Content.roulettePoolList.Count == 0)
            return;

        if (Event.hdPoint < 1)
        {
            educationNode.ResourceNotEnough(Event.resourceType);
            return;
        }

        GetChild<GuideGesturesNode>("hand")!.Visible = false;
        educationData.removeHDCount(1, Event);
        educationData.drawHDRoulette(Event, slot);
        ShowRest();
        Touchable = false;
        Scope.After(DrawTime, () => Touchable = true);
    }
}

/// <summary>A roulette of caskets on the shelves of a vault.</summary>
public sealed partial class HDRouletteNode1 : HDRouletteNode;

/// <summary>A roulette of envelopes on lines over a street.</summary>
public sealed partial class HDRouletteNode2 : HDRouletteNode;

/// <summary>A roulette of sachets on a stall by the lake.</summary>
public sealed partial class HDRouletteNode3 : HDRouletteNode;

/// <summary>A prize of a draw, with a tick once it was drawn.</summary>
public sealed partial class HDRouletteItemNode
{
    public void reload(IHDDrawRewardData itemData)
    {
        Scope.Renew();
        itemNode.reload(EducationNode.Instance!.mainData.Offered(itemData.reward, itemData.isDrawn));
        Scope.Listen(itemData, it => it.statusChangeEvent += reloadStatus);
        reloadStatus();

        void reloadStatus() => itemNode.isClaimed.SelectedIndex = itemData.isDrawn ? 1 : 0;
    }
}
