/*
 * Fills the stage with the picture, name, properties and stars of one piece, then plays the effect
 * and holds back the close button meanwhile. Closing runs the callback, by which a series of
 * reveals can go on.
 */
using CommonUI;

namespace Game.UI;

/// <summary>One great piece of equipment, alone on the stage.</summary>
// TODO: equipment - its skills
public sealed class RewardShowWindow(EquipmentInstance equipmentInstance, Action? callback) : BattleWindow<RewardShowMainNode>
{
    private const int TurnsOfTheRays = 60;

    public RewardShowNode view => mainNode!.adapterNode.mainNode;

    public override void CloseBtnEvent()
    {
        // Called while this window is still open, so what the callback changes is in place before
        // the window goes.
        callback?.Invoke();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        var config = equipmentInstance.config;
        view.type.SelectedPage = config.isWeapon ? "weapon" : "equipment";
        view.quality.SelectedIndex = equipmentInstance.quality == EquipmentQuality.Q4 ? 0 : 1;
        (view.iconNode.Url, view.nameLabel.Text) = (config.url, equipmentInstance.name);
        view.descLabel.Text = equipmentInstance.getPropertyDesc();
        // One star more than the number of the quality, so 0 gives one star and 4 gives five.
        view.starList.ItemCount = equipmentInstance.quality + 1;
        view.closeBtn.Clicked.Add(CloseBtnEvent);
        showWeaponAnimation();
    }

    /// <summary>The way out appears when the fireworks are over.</summary>
    private void showWeaponAnimation()
    {
        view.closeBtn.Visible = false;
        // The effect is centred on the icon, and the value Play returns sets how long the button
        // waits.
        UIAction.runShowActionByDuration(view.closeBtn, UIEffect.Play("eft_ui_9", view, view.iconNode.Position + view.iconNode.Size / 2));
        view.showAni.Play();
        view.ani2.Play(times: TurnsOfTheRays);
    }
}
