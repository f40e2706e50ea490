using Engine.UI;
using Game.Core;
using Game.State;

namespace EducationUI;

/// <summary>The main screen, which also hosts the battle. Each feature adds a file of its own.</summary>
// TODO: main screen
public partial class EducationNode : UIComponent
{
    public EducationData mainData { get; set; } = null!;

    /// <summary>News for those who are part of this visit of the main screen.</summary>
    public NotificationCenter noticeCenter { get; } = new();
}
