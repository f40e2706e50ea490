using EducationUI;

namespace Game.Battle;

/// <summary>
/// A part of the main screen that is no screen element, such as the battle. Its owner starts, updates and stops it.
/// </summary>
public partial class EducationObject : NSObject
{
    /// <summary>Set by the creator before <see cref="start"/>.</summary>
    public EducationNode mainNode { get; set; } = null!;

    public EducationData mainData => mainNode.mainData;

    public UnitManager unitMgr => mainNode.unitMgr;

    public BattleScene battleScene => mainNode.battleScene;

    public BattleObject battleObject => mainNode.battleObject;

    public virtual void start() { }

    public virtual void update(float dt) { }

    public virtual void stop() { }
}
