using EducationUI;

namespace FlowerPathUI;

/// <summary>Under the path: the tickets that are left, and the rewards for all that he has walked.</summary>
public sealed partial class FlowerFootNode
{
    public void reload(EducationNode educationNode, FlowerPathData data)
    {
        Scope.Renew(educationNode);
        ticketLabel.Icon = Resource.getResourceIcon(data.Ticket);
        Scope.BindResource(data.Ticket, () => ticketLabel.Text = $"x{educationNode.mainData.resourceCount(data.Ticket):0}");
        // TODO: tickets - the rewards for all that he has walked
    }
}
