using CommonUI;

namespace EquipmentUI;

/// <summary>A cell for a piece that can be used up. It is dark while the piece is worn or locked.</summary>
public abstract class SpareCell : Button
{
    private PieceHold hold = null!;

    public EquipmentInstance? instance { get; private set; }

    public bool inLongPress => hold.IsHeld;

    /// <param name="instance">With null the cell keeps its last picture and listens to nothing.</param>
    public void reload(EquipmentInstance? instance)
    {
        Scope.Renew();
        this.instance = instance;
        if (instance == null)
            return;

        GetChild<WeaponIconNode>("node")!.reload(instance);
        GetController("equiped")!.SelectedIndex = Math.Max(0, instance.suitId);
        Scope.Listen(instance, it => it.protectedChangeEvent += reloadProtected);
        reloadProtected();
    }

    /// <summary>Shows the piece in a list to choose from. A click that ends a hold doesn't count as a tap.</summary>
    public void Offer(EquipmentInstance piece, bool isChosen, Action<EquipmentInstance> tap)
    {
        reload(piece);
        GetController("isSelected")!.SelectedIndex = isChosen ? 1 : 0;
        Scope.On(Clicked, () =>
        {
            if (!inLongPress)
                tap(piece);
        });
    }

    public void reloadProtected() => GetController("isProtected")!.SelectedIndex = instance is { isProtected: true } ? 1 : 0;

    protected override void OnCreated() => hold = new PieceHold(this, () => instance);
}

public sealed partial class EquipmentMaterialCellNode : SpareCell;

public sealed partial class EquipmentDisassemblyCellNode : SpareCell;
