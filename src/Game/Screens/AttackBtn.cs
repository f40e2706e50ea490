using Game.Battle;

namespace EducationUI;

// TODO: main screen - attacks and charges by touch
public partial class AttackBtn
{
    public BattleObject? battleObject { get; private set; }

    public void addBattleObject(BattleObject battle) => battleObject = battle;

    public void removeBattleObject() => battleObject = null;

    public void update(float dt) { }

    public void reset() { }
}
