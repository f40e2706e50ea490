namespace EducationUI;

/// <summary>
/// The titles above the field. The name of the place stays; the title of a stage appears for a moment when it begins, and flips when one stage
/// follows another. Stages with a boss or a time limit have orange titles, with the portrait of who is coming.
/// </summary>
public partial class StageInfoMainNode
{
    /// <summary>The font size for a won stage and for a warning.</summary>
    private const float NewsSize = 150;

    private static readonly Color Warning = Color.Parse("FAA05B");

    private Action? changeCallback;
    private string stageText = "";
    private bool isTimeLimitOrBossStage;
    private bool isTimeLimitStage;
    private float fontSize;
    private float initFontSize;

    public EducationNode? educationNode { get; set; }

    public Transition startAni => isTimeLimitOrBossStage ? _startAni2 : _startAni;

    public Transition quickStartAni => isTimeLimitOrBossStage ? _quickStartAni2 : _quickStartAni;

    private RichTextField Label => stageInfoNode.stageLabel;

    private ChapterMode Mode => educationNode?.battleUINode.chapterMode ?? ChapterMode.Normal;

    /// <summary>Announces a stage.</summary>
    /// <param name="fontSize">-1 for the usual one.</param>
    public void playStartAction(string text, Action? callback, bool isBossStage = false, bool isTimeLimitStage = true, float fontSize = -1)
    {
        Remember(text, isBossStage, isTimeLimitStage, fontSize);
        Write(text, isBossStage);
        Label.FontSize = this.fontSize;
        stageInfoNode.status.SelectedPage = "normal";
        stageInfoNode.page.SelectedPage = "normal";
        ShowPlace();
        startAni.Play(callback);
    }

    /// <summary>Announces a floor, and the stage on it.</summary>
    public void playStartAction(string text, string extraText, Action? callback, bool isBossStage = false, bool isTimeLimitStage = true)
    {
        var floor = stageInfoNode.floorNode;
        floor.floorLabel.Color = floor.stageLabel.Color = isBossStage ? Warning : Color.White;
        stageInfoNode.status.SelectedPage = "floor";
        (isTimeLimitOrBossStage, this.isTimeLimitStage) = (isBossStage, isTimeLimitStage);
        floor.floorLabel.Text = text;
        floor.stageLabel.Text = extraText;
        ShowPlace();
        startAni.Play(callback);
    }

    /// <summary>Flips from the previous stage to the next one.</summary>
    /// <param name="changeCallback">Called when the text changes.</param>
    public void playQuickStartAction(
        string stageText, bool isTimeLimitOrBossStage, bool isTimeLimitStage, Action? changeCallback, Action? endCallback, float fontSize = -1)
    {
        this.changeCallback = changeCallback;
        Remember(stageText, isTimeLimitOrBossStage, isTimeLimitStage, fontSize);
        quickStartAni.Play(endCallback);
    }

    /// <summary>Flips the title while the hero moves on to another place.</summary>
    public void playFlipAction(Action? changeCallback)
    {
        this.changeCallback = changeCallback;
        if (Mode == ChapterMode.Normal)
            stageInfoNode.flipAni.Play();
        else
            playChangeAction();
    }

    public void playBgBeginAction(string stageText, Action? callback, bool isTimeLimitOrBossStage, bool isTimeLimitStage)
    {
        Remember(stageText, isTimeLimitOrBossStage, isTimeLimitStage, fontSize);
        if (Mode is ChapterMode.Normal or ChapterMode.Trial200)
            bgBeginAni.Play(callback);
        else
            callback?.Invoke();
    }

    public void playBgEndAction(Action? callback)
    {
        if (Mode == ChapterMode.Normal)
            bgEndAni.Play(End);
        else
            End();

        void End()
        {
            ShowPlace();
            callback?.Invoke();
        }
    }

    public void stopStartAction() => startAni.Stop();

    public void stopQuickStartAction() => quickStartAni.Stop();

    public void stopFlipAction() => stageInfoNode.flipAni.Stop();

    public void stopBgBeginAction() => bgBeginAni.Stop();

    public void stopBgEndAction() => bgEndAni.Stop();

    /// <summary>Hides the stage title at once. The animations, when stopped, leave it visible.</summary>
    public void HideTitle()
    {
        stageInfoNode.showAni.Stop();
        stageInfoNode.hideAni.Stop();
        stageInfoNode.resetAni.Play();
    }

    /// <summary>Shows the name of the current place.</summary>
    public void ShowPlace()
    {
        if (educationNode?.battleObject?.stageObj is { } stage)
            (stageInfoNode.textLabel.Text, stageInfoNode.placeBg.Visible) = (LocalizedUtils.StringForKey(stage.bg.name), true);
    }

    /// <summary>Hides the name until the hero has arrived at another place, which the title announces.</summary>
    public void HidePlace() => (stageInfoNode.textLabel.Text, stageInfoNode.placeBg.Visible) = ("", false);

    /// <summary>Announces that the stage is won.</summary>
    public void showPassed(string text)
    {
        Write(text, isWarning: false);
        Label.FontSize = NewsSize;
    }

    protected override void OnCreated()
    {
        initFontSize = fontSize = Label.FontSize;
        stageInfoNode.flipAni.SetHook("changeLabelAction", playChangeAction);
        stageInfoNode.flipAni2.SetHook("changeLabelAction", playChangeAction);
        _quickStartAni.SetHook("changeText", playChangeAction);
        _quickStartAni2.SetHook("warn", WriteWarning);
        foreach (var animation in new[] { _startAni, _startAni2, _quickStartAni, _quickStartAni2, stageInfoNode.flipAni, stageInfoNode.flipAni2 })
            animation.FollowsGameTime = true;
    }

    private void playChangeAction()
    {
        var callback = changeCallback;
        changeCallback = null;
        callback?.Invoke();
        if (isTimeLimitOrBossStage)
        {
            WriteWarning();
            return;
        }

        Write(stageText, isWarning: false);
        Label.FontSize = fontSize;
    }

    private void WriteWarning()
    {
        Write(LocalizedUtils.StringForKey(isTimeLimitStage ? "限时挑战!" : "劲敌来袭!"), isWarning: true);
        Label.FontSize = NewsSize;
    }

    private void Remember(string text, bool isBossStage, bool isTimeLimitStage, float fontSize)
    {
        (stageText, isTimeLimitOrBossStage, this.isTimeLimitStage) = (text, isBossStage, isTimeLimitStage);
        this.fontSize = fontSize < 0 ? initFontSize : fontSize;
    }

    private void Write(string text, bool isWarning)
    {
        var chief = isWarning ? educationNode?.battleObject?.stageObj?.waveConfig?.foeIcon ?? 0 : 0;
        stageInfoNode.isChief.SelectedIndex = chief == 0 ? 0 : 1;
        stageInfoNode.chiefIcon.Icon = chief == 0 ? "" : $"ui://TrialUI/TrialBossIcon{chief}";
        Label.OutlineWidth = isWarning ? 4 : 0;
        Label.Color = isWarning ? Warning : Color.White;
        Label.Text = text;
    }
}
