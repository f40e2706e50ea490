using Messages;

namespace RankUI;

/// <summary>A slot on another player's card. A tap describes the piece, if he sent more than its level and stars.</summary>
public partial class RankWeaponIconNode
{
    public RankEquipmentModel? model { get; private set; }

    public EquipmentInstance? equipmentInstance { get; private set; }

    public void reload(EducationData educationData, RankEquipmentModel? model)
    {
        Keep(model, null, isFilled: model != null);
        if (model == null)
            return;

        iconNode.reload(educationData.equipmentDataRoot.getData(model.Id)?.config);
        iconNode.setStar(Math.Clamp(model.Quality, EquipmentQuality.Q0, EquipmentQuality.Max)); // each star is an object
        iconNode.hideLevelLabel.SelectedIndex = 0;
        iconNode.levelLabel.Text = $"{model.Level}";
    }

    public void reload(EquipmentInstance? instance)
    {
        Keep(null, instance, isFilled: instance != null);
        if (instance != null)
            iconNode.reload(instance);
    }

    public void reload(VanityData vanity)
    {
        Keep(null, null, isFilled: true);
        iconNode.reload(vanity.config);
    }

    protected override void OnCreated() => Clicked.Add(onClickAction);

    private void Keep(RankEquipmentModel? record, EquipmentInstance? piece, bool isFilled) =>
        (model, equipmentInstance, isEmpty.SelectedIndex) = (record, piece, isFilled ? 0 : 1);

    private void onClickAction()
    {
        if (equipmentInstance is not { } piece)
            return;

        var shown = new SimpleRewardConfig(SimpleRewardType.Equipment, piece.config.id, 1) { rewardInstance = piece };
        PopupManager.Instance.ShowWindow(new ItemInfoWindow(shown) { IsSomebodyElses = true });
    }
}
