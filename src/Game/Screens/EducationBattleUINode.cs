using System.Globalization;
using Game.Battle.Heroes;
using Game.Data.Chapters;
using Game.Meta.Chapters;

namespace EducationUI;

// TODO: main screen - what it shows of the battle
public partial class EducationBattleUINode
{
    private const float LastSeconds = 6;

    public EnemyWaveNode waveNode => gameInfoNode.progressNode.waveNode;

    /// <summary>What is fought for now.</summary>
    public ISimpleChapterData? chapterData { get; set; }

    /// <summary>Trials choose their page by themselves.</summary>
    public void startBattle(ISimpleChapterData chapterData)
    {
        this.chapterData = chapterData;
        if (chapterData.chapterMode == ChapterMode.Normal)
            modePage.SelectedPage = "normal";
    }

    /// <summary>Shows the last seconds of a stage in large numbers.</summary>
    public void ShowTimeRunningOut(float left)
    {
        if (left >= LastSeconds)
            return;

        timeOutLabel.Visible = true;
        timeOutLabel.Text = ((int)left).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Counts the foes of a stage of the main line, at the place that the hero has come to.</summary>
    // TODO: main screen - the counter moves to the head of curStageBar
    public void ShowFoeCounter(int foes)
    {
        waveNode.reload(foes);
        gameInfoNode.progressNode.showWaveNode.SelectedIndex = 1;
    }

    /// <summary>Tells the player that he lost.</summary>
    /// <param name="callBack">Once that is over.</param>
    public void playBattleFailAni(string desc, string tips, Action? callBack) => callBack?.Invoke();

    /// <summary>Tells the player what a trial is about.</summary>
    public void playBattleFailAni(string desc, Action? callBack) => playBattleFailAni(desc, "", callBack);

    public void stopBattleFailAni() { }

    /// <summary>Shows the skills that come with what the hero wears.</summary>
    public void reloadEquipmentSkills(Hero hero) { }

    public void stopEquipmentSkills() { }
}
