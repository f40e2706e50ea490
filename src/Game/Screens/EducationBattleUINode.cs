using Game.Battle.Heroes;

namespace EducationUI;

// TODO: main screen - what it shows of the battle
public partial class EducationBattleUINode
{
    public EnemyWaveNode waveNode => gameInfoNode.progressNode.waveNode;

    /// <summary>Tells the player that he lost.</summary>
    /// <param name="callBack">Once that is over.</param>
    public void playBattleFailAni(string desc, string tips, Action? callBack) => callBack?.Invoke();

    public void stopBattleFailAni() { }

    /// <summary>Shows the skills that come with what the hero wears.</summary>
    public void reloadEquipmentSkills(Hero hero) { }

    public void stopEquipmentSkills() { }
}
