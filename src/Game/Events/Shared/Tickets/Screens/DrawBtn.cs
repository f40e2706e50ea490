namespace ButtonUI;

/// <summary>The button of a draw: its title tells what one tap does, the line below it the tickets.</summary>
public sealed partial class DrawBtn
{
    public void ShowTickets(int owned, int needed = 1)
    {
        ticketLabel.Text = $"{ObjectConvert.toMPLString(owned)}/{needed}";
        isEnough.SelectedPage = owned >= needed ? "YES" : "NO";
    }
}
