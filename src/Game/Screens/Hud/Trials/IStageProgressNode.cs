namespace EducationUI;

/// <summary>The bar over a trial, whichever its kind shows.</summary>
public interface IStageProgressNode
{
    void setTitle(string title);

    /// <param name="value">Foes, waves or stages.</param>
    void setValue(double value, bool needAni = true);

    void setMaxValue(double value);

    /// <param name="time">Seconds that are left. Bars without a clock ignore it.</param>
    void setTime(float time);

    void setMaxTime(float time);
}
