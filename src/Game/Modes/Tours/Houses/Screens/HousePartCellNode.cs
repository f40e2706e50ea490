/*
 * Shows one part of a house and passes taps on to its owner through partOnClickEvent; it neither
 * pays nor upgrades. reload binds the row to a part, after which the part's events redraw levels
 * and price, and changes of silver redraw the price.
 */
using EducationUI;

namespace TourUI;

/// <summary>A part of the house with its level, and the price of the next level or of its repair.</summary>
public partial class HousePartCellNode
{
    private EducationData hub = null!;
    private HouseData houseData = null!;
    private HousePartData partData = null!;

    public event Action<HouseData, HousePartData>? partOnClickEvent;

    private bool IsFinished => partData.isMaxLevel && !partData.needRecover;

    protected override void OnCreated() => node.btn.Clicked.Add(() =>
    {
        if (!IsFinished)
            partOnClickEvent?.Invoke(houseData, partData);
    });

    public void reload(EducationNode educationNode, HouseData houseData, HousePartData partData)
    {
        Scope.Renew(educationNode);
        (hub, this.houseData, this.partData) = (educationNode.mainData, houseData, partData);
        node.nameLabel.Text = partData.name;
        node.icon.Url = partData.config.url;
        node.btn.icon.Url = Resource.getResourceIcon(Resource.LGPoint);
        Scope.BindResource(Resource.LGPoint, reloadCostView);
        Scope.Listen(partData, it =>
        {
            it.upgradeEvent += OnChange;
            it.ruinEvent += OnChange;
            it.recoverEvent += OnChange;
        });
        reloadView();
    }

    private void OnChange(HousePartData part)
    {
        // The price is refreshed too, since the cost of a level depends on the level reached.
        reloadView();
        reloadCostView();
        ani.Play();
    }

    private void reloadView()
    {
        var (houses, level) = (hub.houseDataRoot, partData.level);
        // Repair is tested first, so a ruined part offers it whatever its level.
        node.status.SelectedPage = partData.needRecover ? "recover" : IsFinished ? "maxLevel" : "unlock";
        // The label counts this part over all begun houses, whereas the pips below cover this
        // house only.
        node.levelLabel.Text = LocalizedUtils.Format("等级{0}/{1}", houses.getCurrentLevel(partData), houses.getTotalLevel(partData));
        node.levelList.Fill(Enumerable.Range(0, partData.maxLevel).ToList(), (HouseLevelNode pip, int place) =>
        {
            // With maxLevel 5, level 2 and ruinLevel 1, places 0 and 1 are built, place 2 is
            // filled but marked as ruined, and 3 and 4 stay empty.
            var isFilled = place < level + partData.ruinLevel;
            pip.status.SelectedIndex = isFilled ? 1 : 0;
            pip.ruinPage.SelectedIndex = isFilled && place >= level ? 1 : 0;
        });
    }

    private void reloadCostView()
    {
        var price = houseData.PriceOf(partData);
        node.btn.isEnough.SelectedIndex = price <= hub.totalLGPoint ? 1 : 0;
        node.btn.resourceLabel.Text = ObjectConvert.toMPLString(price);
    }
}
