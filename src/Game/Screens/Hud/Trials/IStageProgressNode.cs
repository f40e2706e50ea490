namespace EducationUI;

/// <summary>The progress bar of a trial.</summary>
public interface IStageProgressNode
{
    void setTitle(string title);

    /// <param name="value">Foes, waves or stages, depending on the trial.</param>
    void setValue(double value, bool needAni = true);

    void setMaxValue(double value);

    /// <param name="time">Remaining seconds. Bars without a clock ignore it.</param>
    void setTime(float time);

    void setMaxTime(float time);
}
