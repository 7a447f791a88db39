using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The work that the player can do on the farm with the current horse.</summary>
public partial class UIPartTimeJobWindow : UIGameWindow
{
    public List<UIPartTimeJobItem> m_items = [];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        requestGetPartTimeJobs();
    }

    /// <summary>The shop may have lain over it, and from there the horse was sold: another one has to learn first.</summary>
    public override void refresh()
    {
        base.refresh();
        requestGetPartTimeJobs();
    }

    public void requestGetPartTimeJobs()
    {
        if (GameServer.getInstance().request<S2C_GetPartTimeJobs>(new C2S_GetPartTimeJobs()) is not { isSuccess: true } answer)
            return;

        foreach (var (item, job) in m_items.Zip(answer.jobs))
            item.initialize(answer.horseLevel, job);
    }
}
