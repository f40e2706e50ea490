/*
 * Draws a chest's wish and keeps it current. Calling reload connects the tap and two events of the
 * wish data, and both events lead to the same redraw.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The piece that the player wishes for from a chest, with its chance. A tap opens the choice.</summary>
public partial class StoreWishNode
{
    public void reload(EducationNode educationNode, StoreItemData data)
    {
        Scope.Renew(educationNode);
        // The item must have a wish; the chest card checks that before it calls.
        var wishData = data.wish!;
        Scope.On(Clicked, () => PopupManager.Instance.ShowWindow(new WishWindow(data)));
        Scope.Listen(wishData, it =>
        {
            it.changeSelectedEquipmentEvent += Show;
            it.succRateChangeEvent += Show;
        });
        titleLabel.Text = wishData.config.isWeapon
            ? LocalizedUtils.StringForKey("许愿5星武器，抽取概率提升！")
            : LocalizedUtils.StringForKey("许愿5星装备，抽取概率提升！");
        Show();

        // The wished piece is looked up again on each redraw, since the selection may have
        // changed.
        void Show() => reloadEquipment(wishData, educationNode.mainData.getWishEquipment(data));
    }

    private void reloadEquipment(StoreItemWishData wishData, EquipmentData? wished)
    {
        isEmpty.SelectedIndex = wished == null ? 1 : 0;
        node.reload(wished);
        // With a piece selected the chance is shown for weapons and gear alike; the two kinds
        // differ only when nothing is selected.
        descLabel.Text = (wished, wishData.config.isWeapon) switch
        {
            (not null, _) => LocalizedUtils.Format("（下次抽到5星,{0}概率为{1}）", FloatConvert.rateString(wishData.succRate), wished.name),
            (_, true) => LocalizedUtils.StringForKey("（每周首抽5星必为许愿武器！）"),
            _ => LocalizedUtils.StringForKey("（每周首抽5星必为许愿装备！）"),
        };
    }
}
