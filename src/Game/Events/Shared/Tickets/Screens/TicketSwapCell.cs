/*
 * Lets the player choose how many times to make a swap, and shows the price for that number.
 * TicketCountNode holds the number between 1 and a maximum and raises valueChangeEvent whenever it
 * is set, which makes the row show the price again. The row hands it a new maximum, Most, when its
 * resource binding runs.
 */
using EducationUI;

namespace TicketUI;

/// <summary>Exchanges one kind of ticket for another, in a number that the player chooses.</summary>
public sealed partial class TicketSwapCell
{
    private EducationNode educationNode = null!;

    public LimitedCell<ExchangeCellConfig> Cell { get; private set; } = null!;

    /// <summary>
    /// The scarcest cost decides, capped by what remains: 25 tickets at a cost of 10 give 2.5, cut
    /// to 2. The result is 1 even if the player can afford none, because Math.Clamp in SetCount
    /// throws when the maximum is below 1. The costs must not be empty, or Min throws.
    /// </summary>
    private int Most => Math.Max(1, (int)Math.Min(
        Cell.remainCount, Cell.config.costs.Min(cost => educationNode.mainData.resourceCount(cost.rewardId) / cost.count)));

    public void reload(EducationNode educationNode, ITicketEvent data, LimitedCell<ExchangeCellConfig> cell)
    {
        Scope.Renew(educationNode);
        (this.educationNode, Cell) = (educationNode, cell);
        rewardNode.reload(cell.config.rewards);
        editable.SelectedIndex = cell.config.limit == 1 ? 0 : 1;
        countLabel.Text = $"x{cell.config.rewards[0].count}";
        // Listens before the binding below is made, so that a reload of the count from there
        // reaches ShowPrice.
        Scope.Listen(countNode, it => it.valueChangeEvent += ShowPrice);
        Scope.OnSingleClick(buyBtn.Clicked, () => ExchangeCardNode.Exchange(educationNode, data, cell, countNode.count));
        Scope.BindResources(data.ExchangeTickets, () => countNode.reload(Most));
    }

    private void ShowPrice() => buyBtn.Show(educationNode.mainData, Cell.config.costs, countNode.count);
}

/// <summary>A field for a number from 1 to a maximum, changed by taps or typed.</summary>
public sealed partial class TicketCountNode
{
    private int max = 1;

    public event Action? valueChangeEvent;

    public int count { get; private set; } = 1;

    public void reload(int max)
    {
        this.max = max;
        // Brings the present number under the new maximum: 5 becomes 3 when max is 3. The event is
        // raised even if the number stays the same.
        SetCount(count);
    }

    protected override void OnCreated()
    {
        decreaseBtn.Clicked.Add(() => SetCount(count - 1));
        increaseBtn.Clicked.Add(() => SetCount(count + 1));
        countInput.Changed.Add(() =>
        {
            if (countInput.Text.Length > 0) // the player may be about to type another number
                SetCount(ObjectConvert.toInt(countInput.Text));
        });
        countInput.Clicked.Add(countInput.SelectAll);
        // Puts the last valid number back if the player leaves the field empty.
        countInput.FocusLost.Add(() => SetCount(count));
    }

    private void SetCount(int wanted)
    {
        count = Math.Clamp(wanted, 1, max);
        countInput.Text = ObjectConvert.toString(count, "");
        (decreaseBtn.Greyed, increaseBtn.Greyed) = (count == 1, count == max);
        valueChangeEvent?.Invoke();
    }
}
