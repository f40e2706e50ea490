using System.Globalization;

namespace EducationUI;

/// <summary>The player's controls and displays during a battle. Each kind of battle has a page of its own.</summary>
public partial class EducationBattleUINode
{
    private const float LastSeconds = 6;

    /// <summary>News without a tip is read so many times as fast.</summary>
    private const float ShortNews = 1.4f;

    public EnemyWaveNode waveNode => gameInfoNode.progressNode.waveNode;

    public ISimpleChapterData? chapterData { get; set; }

    public ChapterMode chapterMode => chapterData?.chapterMode ?? ChapterMode.Normal;

    /// <summary>Trials choose their page themselves.</summary>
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

    /// <summary>Counts the foes of a stage of the main line, at the hero's place on the road.</summary>
    public void ShowFoeCounter()
    {
        var progress = gameInfoNode.progressNode;
        progress.showWaveNode.SelectedIndex = 1;
        waveNode.MoveTo(progress.curStageBar);
    }

    /// <summary>Shows the announcement of a defeat.</summary>
    /// <param name="callBack">Called while the screen is dark: the hero gets up again.</param>
    public void playBattleFailAni(string desc, string tips, Action? callBack) => Announce(battleFailAni, desc, tips, callBack);

    /// <summary>
    /// Adds a winner's words to the announcement of a defeat: when the player has declined a revival, the foes speak only now.
    /// </summary>
    /// <param name="speaker">The foe's name, untranslated.</param>
    /// <returns>False if no defeat is being announced.</returns>
    public bool Quote(string speaker, string words)
    {
        if (!battleFailAni.Playing || resetShowNode.tipLabel.Text is not { Length: > 0 } tip)
            return false;

        resetShowNode.tipLabel.Text = $"{LocalizedUtils.StringForKey(speaker)}：{words}\n{tip}";
        return true;
    }

    /// <summary>Shows the goal of a trial.</summary>
    public void playBattleFailAni(string desc, Action? callBack) => playBattleFailAni(desc, "", callBack);

    public void stopBattleFailAni()
    {
        battleFailAni.Stop();
        resetShowNode.Visible = false;
    }

    protected override void OnCreated() => modePage.ShowsSoftly = true;

    private void Announce(Transition animation, string desc, string tips, Action? callBack)
    {
        if (animation.Playing)
        {
            callBack?.Invoke();
            return;
        }

        // A new battle hides the controls for a moment, but the announcement has to fade over it.
        if (resetShowNode.Parent == this)
            Parent!.AddChildAt(resetShowNode, Parent.GetChildIndex(this) + 1);

        animation.SetHook("reset", callBack ?? (() => { }));
        resetShowNode.Text = desc;
        resetShowNode.tipLabel.Text = tips;
        animation.TimeScale = tips.Length > 0 ? 1 : ShortNews;
        animation.Play();
    }

    /// <summary>Shows the hero's weapons and their skills.</summary>
    public void reloadEquipmentSkills(Hero hero) => equipmentSkillNode.reload(hero.mainNode, hero);

    public void stopEquipmentSkills() => equipmentSkillNode.stop();
}
